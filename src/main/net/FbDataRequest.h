#pragma once
#include "Vocabulary.h"
#include "zel/fb/FbNxRequest.h"

namespace client::net {

// Asks the social network for the profiles of users, so many at a time.
class FbDataRequest : public zel::fb::FbNxRequest {
public:
    static constexpr int MAX_PER_BATCH = 50;

    FbDataRequest() : FbNxRequest("") {}

    void addUserData(UserData& user);  // unless his profile is known already

    void execute(zel::fb::FbNxManager& manager, int pageSize = 0, const Value& nextPage = {}) override;
    bool hasBatches() const override { return _users.size() > MAX_PER_BATCH; }
    bool hasPendingBatches() const override { return firstOfBatch() < _users.size(); }

protected:
    Value generateParameters() override;
    Value processResponseData(const Value& result) override;

private:
    std::size_t firstOfBatch() const { return std::size_t(answeredBatches()) * MAX_PER_BATCH; }

    std::vector<UserData*> _users;
};

}  // namespace client::net

using client::net::FbDataRequest;
