/*
 * Fills a batch of user records through one graph request, and turns its two signals into the
 * promise that the caller gets.
 */
#include "main/common/facebook/FacebookUserService.h"

#include "main/net/FbDataRequest.h"
#include "zel/fb/FbNxManager.h"

namespace client::common::facebook {

Promise<bool> FacebookUserService::loadUsers(const std::vector<UserData*>& users) {
    const Deferred<bool> loaded;
    const auto request = create<FbDataRequest>();
    request->disableRetry();
    // The pointers are dereferenced unchecked, so none may be null. An empty list still sends a
    // request.
    for (UserData* const user : users) request->addUserData(*user);
    request->signalComplete.add(this, [loaded] { loaded.resolve(true); });
    request->signalError.add(this, [loaded] { loaded.reject(false); });
    _network.graph(request);
    return loaded.promise();
}

}  // namespace client::common::facebook
