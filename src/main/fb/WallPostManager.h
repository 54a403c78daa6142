#pragma once
#include "main/fb/WallPostCall.h"

namespace client::fb {

// Keeps the player's wall posts for as long as he is logged in.
class WallPostManager {
public:
    std::shared_ptr<WallPostCall> getNewCall(Value post, std::string type, bool tryAutoPublish = true) {
        return _calls.emplace_back(create<WallPostCall>(std::move(post), std::move(type), tryAutoPublish));
    }

private:
    std::vector<std::shared_ptr<WallPostCall>> _calls;
};

}  // namespace client::fb
