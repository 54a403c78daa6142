#pragma once
#include "main/fb/GameFbDialog.h"

namespace client::fb {

// Sends a request to friends, and reads who has got it.
class RequestFbDialog : public GameFbDialog {
public:
    RequestFbDialog(std::string type, Value parameters)
        : GameFbDialog("apprequests", std::move(parameters), std::move(type)) {}

    const std::vector<std::string>& getRecipUids() const { return _recipUids; }
    const std::string& getRequestId() const { return _requestId; }

protected:
    Value processResponseData(const Value& result) override;

private:
    std::vector<std::string> _recipUids;
    std::string _requestId;
};

}  // namespace client::fb
