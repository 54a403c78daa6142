/*
 * Carries a dialog's request to the manager and its outcome back to listeners. Each outcome is
 * stored before its signal goes out, so a listener can read it from the dialog that it receives.
 */
#include "zel/fb/FbNxDialog.h"

#include "Log.h"
#include "base/Json.h"
#include "zel/fb/FbNxManager.h"

namespace zel::fb {

using base::Value;

FbNxDialog::FbNxDialog(std::string action, Value parameters)
    : _action(std::move(action)), _parameters(std::move(parameters)), _startTime(platform::Clock::now()) {
    _parameters.set("frictionless", 1);
}

void FbNxDialog::execute(FbNxManager& manager) {
    Log::debug(this, "execute " + _action, "parameters", base::json::write(_parameters));
    manager.executeDialog(_action, _parameters);
}

void FbNxDialog::setResponseComplete(const Value& result) {
    _isComplete = true;
    // A subclass may reshape the result here, before listeners see it.
    _responseData = processResponseData(result);
    signalComplete.dispatch(*this);
}

void FbNxDialog::setResponseError(FbNxError error) {
    _error = std::move(error);
    signalError.dispatch(*this);
}

void FbNxDialog::setResponseCancel() {
    _responseData = {};
    signalCancel.dispatch(*this);
}

platform::Milliseconds FbNxDialog::getTime() const {
    // Counts from construction, so a retry does not restart it.
    return platform::Clock::now() - _startTime;
}

}  // namespace zel::fb
