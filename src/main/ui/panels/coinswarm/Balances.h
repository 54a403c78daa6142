#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::coinswarm {

// Where flying rewards go: on the screen, and in the player's books. While there is no player, nothing is booked.
struct Balances {
    // Where every coin and star flies to, from the fountain and in swarms.
    static Point coinTarget();
    static Point bottomCentre();  // for what has no place on the screen

    static bool exist();
    static double coins();  // 0 without a player
    static void addCoins(std::int64_t amount);
    static void addGems(std::int64_t amount);
    static void addXp(std::int64_t amount);
};

}  // namespace client::ui::panels::coinswarm
