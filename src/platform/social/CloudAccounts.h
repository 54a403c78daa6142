#pragma once
#include <string>

#include "base/Object.h"
#include "base/Signal.h"
#include "platform/Loop.h"

namespace platform::social {

// Accounts with an e-mail address and a password, kept by a cloud service. As it stands here it is a device without
// such a service: every operation fails, and nothing that it is given is kept.
class CloudAccounts : public base::Object {
public:
    struct Outcome {
        bool isSuccess = false;
        std::string message;
    };
    using Ended = base::Signal<const Outcome&>;

    virtual bool isSupported() const { return false; }
    virtual void setLinkScheme(const std::string& /*scheme*/) {}  // of the links that open the application
    virtual bool initialise() { return false; }

    // Each ends with its signal, after the call has returned.
    virtual void createUser(const std::string& /*email*/, const std::string& /*password*/) { fail(signalUserCreated); }
    virtual void signIn(const std::string& /*email*/, const std::string& /*password*/) { fail(signalSignedIn); }
    virtual void sendPasswordReset(const std::string& /*email*/) { fail(signalPasswordResetSent); }

    Ended signalUserCreated;
    Ended signalSignedIn;
    Ended signalPasswordResetSent;
    base::Signal<const std::string&> signalLink;  // the player followed a link into the application

private:
    void fail(Ended& signal) {
        Loop::post([self = shared_from_this(), &signal] { signal.dispatch({false, "Not supported"}); });
    }
};

}  // namespace platform::social
