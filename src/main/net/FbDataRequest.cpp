/*
 * Collects users whose profiles are not known yet, asks for them in batches of ids and writes each
 * returned profile into its user. The count of answered batches alone decides where the next batch
 * starts, so the list must keep its order while batches are pending.
 */
#include "main/net/FbDataRequest.h"

#include "main/data/UserData.h"
#include "zel/fb/FbNxManager.h"

namespace client::net {

using data::user::FbData;

void FbDataRequest::addUserData(UserData& user) {
    const bool isKnown = user.getFbData().hasData(FbData::ALL);
    if (!isKnown && std::ranges::find(_users, &user) == _users.end()) _users.push_back(&user);
}

void FbDataRequest::execute(zel::fb::FbNxManager& manager, int pageSize, const Value& nextPage) {
    // With nobody to ask about, an empty result goes through the usual path at once.
    if (_users.empty()) return manager.processRawResult(Value::object({{"data", Value::list()}}));
    FbNxRequest::execute(manager, pageSize, nextPage);
}

Value FbDataRequest::generateParameters() {
    std::vector<std::string> ids;
    for (std::size_t i = firstOfBatch(); i < std::min(firstOfBatch() + MAX_PER_BATCH, _users.size()); ++i) {
        ids.push_back(_users[i]->getId());
    }
    return Value::object({{"ids", base::text::join(ids, ",")}, {"fields", FbData::getFieldList()}});
}

Value FbDataRequest::processResponseData(const Value& result) {
    for (UserData* const user : _users) {
        const Value& profile = result[user->getId()];
        if (profile.isObject()) user->getFbData().parseGraph(FbData::ALL, profile, /*hasApp=*/true);
    }
    return result;
}

}  // namespace client::net
