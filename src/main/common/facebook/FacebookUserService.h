#pragma once
#include "Vocabulary.h"

namespace zel::fb {
class FbNxManager;
}

namespace client::common::facebook {

// Fetches the profiles of people whom the player has not asked for: a failure bothers nobody.
class FacebookUserService : public Object {
public:
    explicit FacebookUserService(zel::fb::FbNxManager& network) : _network(network) {}

    Promise<bool> loadUsers(const std::vector<UserData*>& users);  // rejected if they can't be had

private:
    zel::fb::FbNxManager& _network;
};

}  // namespace client::common::facebook
