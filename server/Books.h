#pragma once
#include <cstdint>

#include "server/Balance.h"
#include "server/Economy.h"

namespace server {

// The numbers of a player that the client counts too, and on which the two must always agree.
struct Books {
    Balance coins = economy::FIRST_COINS;
    Balance gems = economy::FIRST_GEMS;
    Balance keys = 0;
    int level = 1;
    std::int64_t xp = 0;  // within the level
    std::int64_t vipPoints = 0;

    void fields(auto&& field) {
        field("coins", coins);
        field("gems", gems);
        field("keys", keys);
        field("level", level);
        field("xp", xp);
        field("vipPoints", vipPoints);
    }
};

}  // namespace server
