#pragma once
#include "main/ui/dialogs/SystemDialogs.h"
#include "platform/social/LocalNetwork.h"
#include "support/MachineVisit.h"
#include "support/StoreSheet.h"

namespace support {

// A player who has signed in with the social network, where the computer plays his friends: they have sent him gifts.
class SocialPlayer : public MachineVisit {
public:
    SocialPlayer() { server.setSurprises({server::Surprise::FRIENDS}); }
    ~SocialPlayer() { platform::social::LocalNetwork::orders = {}; }

    void launchSignedIn(const Shape& shape = TELEVISION, Caller caller = Caller::current()) {
        launch(shape, caller);
        Dialog::openFBLoadingDialog();
        answerNetwork(true, caller);
        waitForAccount(caller);
    }

    // The game starts anew with it.
    void waitForAccount(Caller caller = Caller::current()) {
        waitUntil([] { return !Core::localMode && Core::userData; }, "the new start", caller);
        waitUntilLoaded(caller);
        tap("Continue", caller);  // he is thanked with coins
        waitForNoDialog(caller);
    }

    // The network's own dialogs are native ones.
    void answerNetwork(bool accepts, Caller caller = Caller::current()) { StoreSheet::answer(*this, accepts, caller); }
};

}  // namespace support
