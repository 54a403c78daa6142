/*
 * Passes account requests on to the cloud service and turns its answers into this class's own
 * signals. Each request adds a one-time handler and then starts the service's call; the handler
 * picks the signal to send. Links take a separate way: they are passed on only once init() has
 * found the service supported.
 */
#include "zel/firebase/FirebaseManager.h"

#include <exception>

#include "Log.h"

namespace zel::firebase {

void FirebaseManager::init() {
    try {
        if (!_accounts.isSupported()) {
            Log::info(this, "Firebase NOT SUPPORTED");
            return;
        }
        // Added before initialise(), so that a link told during that call is heard too.
        _accounts.signalLink.add(this, &FirebaseManager::dynamicLinkH);
        _accounts.setLinkScheme("velvetqueensapp");
        Log::debug(this, "init", "success", _accounts.initialise());
    } catch (const std::exception&) {
        // The game does without these accounts.
    }
}

void FirebaseManager::createUser(const std::string& email, const std::string& password) {
    // Added before the call, so that an outcome told within it is not missed. The handler goes
    // after one outcome, so each attempt adds it anew.
    _accounts.signalUserCreated.addOnce(this, &FirebaseManager::createUserH);
    _accounts.createUser(email, password);
}

void FirebaseManager::signIn(const std::string& email, const std::string& password) {
    _accounts.signalSignedIn.addOnce(this, &FirebaseManager::signInH);
    _accounts.signIn(email, password);
}

void FirebaseManager::resetPassword(const std::string& email) {
    _accounts.signalPasswordResetSent.addOnce(this, &FirebaseManager::resetPasswordH);
    _accounts.sendPasswordReset(email);
}

void FirebaseManager::createUserH(const Outcome& outcome) {
    // The message goes to the log only; listeners learn just success or failure.
    Log::debug(this, "createUser", "success", outcome.isSuccess, "message", outcome.message);
    (outcome.isSuccess ? signalCreateUserSuccess : signalCreateUserError).dispatch();
}

void FirebaseManager::signInH(const Outcome& outcome) {
    Log::debug(this, "signIn", "success", outcome.isSuccess, "message", outcome.message);
    (outcome.isSuccess ? signalAuthSuccess : signalAuthCancel).dispatch();
}

void FirebaseManager::resetPasswordH() {
    signalResetPasswordComplete.dispatch();
}

void FirebaseManager::dynamicLinkH(const std::string& link) {
    signalDynamicLink.dispatch(link);
}

}  // namespace zel::firebase
