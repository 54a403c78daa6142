/*
 * Reads the friends from each page of the answer into the host's friend list, and can be sent
 * again as the same object.
 */
#include "main/fb/FbFriendListRequest.h"

#include "main/Core.h"
#include "main/data/UserManager.h"

namespace client::fb {

using data::user::FbData;

namespace {

constexpr auto TIMEOUT = 20s;

}  // namespace

FbFriendListRequest::FbFriendListRequest(UserData& host, bool hasApp, int pageSize)
    : FbNxRequest("me/friends", Value::object({{"fields", FbData::getFieldList()}}), "", "GET", TIMEOUT),
      _host(host),
      _hasApp(hasApp),
      _pageSize(pageSize) {
    // GameFbManager leaves alone what can't be retried, so the sender's own handling is the only
    // one.
    disableRetry();
}

void FbFriendListRequest::execute(zel::fb::FbNxManager& manager, int pageSize, const Value& nextPage) {
    // A size given by the caller is passed on as it is. The default of 0 means a plain send: the
    // first goes out with _pageSize, a later one as a retry.
    if (pageSize > 0) return FbNxRequest::execute(manager, pageSize, nextPage);
    if (std::exchange(_wasSent, true)) return retry();
    FbNxRequest::execute(manager, _pageSize, nextPage);
}

Value FbFriendListRequest::processResponseData(const Value& result) {
    for (const Value& profile : result.items()) {
        UserData& user = Core::userManager->getUserData(profile["id"].text());
        user.getFbData().parseGraph(FbData::ALL, profile, _hasApp);
        _host.addFriend(user);
    }
    return result;
}

}  // namespace client::fb
