#pragma once
#include <optional>
#include <string>

#include "base/Object.h"
#include "platform/Clock.h"
#include "zel/fb/FbNxError.h"
#include "zel/signals/Signal.h"

namespace zel::fb {

class FbNxManager;

// A dialog of the social network: "feed" shares a link, "apprequests" sends requests to friends. It goes out through
// FbNxManager::dialog() and ends when the network tells what the player did.
class FbNxDialog : public base::Object {
public:
    // The parameters stay the caller's, who finds `frictionless` among them from now on.
    FbNxDialog(std::string action, base::Value parameters);

    void execute(FbNxManager& manager);
    void retry(FbNxManager& manager) { execute(manager); }

    void setResponseComplete(const base::Value& result);
    void setResponseError(FbNxError error);
    void setResponseCancel();

    bool isComplete() const { return _isComplete; }
    const base::Value& getResponseData() const { return _responseData; }
    const std::optional<FbNxError>& getErrorData() const { return _error; }
    platform::Milliseconds getTime() const;  // since it was made

    // For whoever answers failures: whether the player is offered another try.
    bool canRetry() const { return _canRetry; }
    void disableRetry() { _canRetry = false; }

    signals::Signal<FbNxDialog&> signalComplete;
    signals::Signal<FbNxDialog&> signalCancel;
    signals::Signal<FbNxDialog&> signalError;

protected:
    virtual base::Value processResponseData(const base::Value& result) { return result; }

private:
    const std::string _action;
    base::Value _parameters;
    const platform::Milliseconds _startTime;
    bool _canRetry = true;
    bool _isComplete = false;
    base::Value _responseData;
    std::optional<FbNxError> _error;
};

}  // namespace zel::fb
