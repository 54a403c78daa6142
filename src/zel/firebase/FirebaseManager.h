#pragma once
#include <string>

#include "platform/social/CloudAccounts.h"
#include "zel/signals/Signal.h"

namespace zel::firebase {

// Accounts beside the social network's, kept by a cloud service. Of several attempts of one kind under way only the
// first outcome is told.
class FirebaseManager : public base::Object {
public:
    explicit FirebaseManager(platform::social::CloudAccounts& accounts) : _accounts(accounts) {}

    void init();

    void createUser(const std::string& email, const std::string& password);
    void signIn(const std::string& email, const std::string& password);
    void resetPassword(const std::string& email);

    signals::Signal<> signalAuthSuccess;
    signals::Signal<> signalAuthCancel;  // also when signing in failed
    signals::Signal<> signalAuthError;
    signals::Signal<> signalCreateUserSuccess;
    signals::Signal<> signalCreateUserError;
    signals::Signal<> signalResetPasswordComplete;  // whatever came of it
    signals::Signal<const std::string&> signalDynamicLink;

private:
    using Outcome = platform::social::CloudAccounts::Outcome;

    void createUserH(const Outcome& outcome);
    void signInH(const Outcome& outcome);
    void resetPasswordH();
    void dynamicLinkH(const std::string& link);

    platform::social::CloudAccounts& _accounts;
};

}  // namespace zel::firebase
