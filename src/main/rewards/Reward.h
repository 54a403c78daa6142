#pragma once
#include <cstdint>
#include <string>

namespace client::rewards {

// Coins that the server grants a player once.
struct Reward {
    std::string type;  // its name
    int type_id = 0;   // by which it is collected
    std::int64_t coins = 0;
    bool given = false;  // before this log-in
};

}  // namespace client::rewards
