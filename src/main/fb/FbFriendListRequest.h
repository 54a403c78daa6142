#pragma once
#include "Vocabulary.h"
#include "zel/fb/FbNxRequest.h"

namespace client::fb {

// Asks for the player's friends, page by page, and adds them to his list. Whoever sends it answers its failures.
class FbFriendListRequest : public zel::fb::FbNxRequest {
public:
    FbFriendListRequest(UserData& host, bool hasApp, int pageSize);

    // Sent again after a failure, it goes on with the page that failed.
    void execute(zel::fb::FbNxManager& manager, int pageSize = 0, const Value& nextPage = {}) override;

protected:
    Value processResponseData(const Value& result) override;
    void traceResponse(const Value&) override {}  // hundreds of people are nothing for the log

private:
    UserData& _host;
    const bool _hasApp;
    const int _pageSize;
    bool _wasSent = false;
};

}  // namespace client::fb
