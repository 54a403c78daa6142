#pragma once
#include <functional>
#include <string>
#include <vector>

#include "base/Object.h"
#include "base/Signal.h"
#include "base/Value.h"
#include "platform/Clock.h"

namespace platform::social {

// The social network's kit on this device: signing in, questions to its graph, and its own dialogs. As it stands here
// it is a device without any. Whatever the player or the network decides is told after the call has returned.
class SocialNetwork : public base::Object {
public:
    struct Session {
        std::string userId;
        std::string accessToken;
        std::string authenticationToken;
        Milliseconds expires = 0ms;  // since 1970
        std::vector<std::string> permissions;
    };

    struct GraphReply {
        base::Value data;
        int errorCode = 0;  // 0: it worked
        std::string errorMessage;
    };

    // Two of the network's services send requests to friends; a device may have either.
    enum class Service { SHARING, GAMING };

    struct Invitation {
        std::string title;
        std::string message;
        std::vector<std::string> recipients;  // none: the player chooses
    };

    struct DialogEnd {
        enum Kind { COMPLETE, CANCEL, ERROR };

        Kind kind = CANCEL;
        std::string id;  // of the post or request
        std::vector<std::string> recipients;
        int errorCode = 0;
        std::string errorMessage;
    };

    virtual bool isSupported() const { return false; }
    virtual std::string describe() const { return "no social network"; }  // versions, for the log
    virtual void initialise() {}

    virtual const Session* session() const { return nullptr; }  // null: nobody is signed in
    virtual void logIn(const std::vector<std::string>& /*permissions*/) {}
    virtual void logOut() {}

    virtual void ask(const std::string& /*path*/, const std::vector<std::string>& /*fields*/,
                     const base::Value& /*parameters*/, std::function<void(const GraphReply&)> /*answered*/) {}

    // False: it can't be shown, and nothing will be told.
    virtual bool share(const std::string& /*link*/) { return false; }
    virtual bool invite(Service /*service*/, const Invitation& /*invitation*/) { return false; }

    // Takes the network's own dialogs off the screen, as if the player had declined, where the device allows that.
    virtual void declineDialogs() {}

    base::Signal<> signalLogInSuccess;
    base::Signal<> signalLogInCancel;
    base::Signal<const std::string&> signalLogInError;
    base::Signal<const DialogEnd&> signalShareEnd;
    base::Signal<const DialogEnd&> signalSharingInviteEnd;
    base::Signal<const DialogEnd&> signalGamingInviteEnd;
};

}  // namespace platform::social
