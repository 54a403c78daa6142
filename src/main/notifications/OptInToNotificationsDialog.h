#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::notifications {

// Invites the player to allow notifications. Who opens it acts on the answer.
class OptInToNotificationsDialog : public ChromeUIDialog {
public:
    Signal<> optInTrigger;
    Signal<> notNowTrigger;

    void initialise() override;

private:
    Action answering(Signal<>& answer);
};

}  // namespace client::notifications
