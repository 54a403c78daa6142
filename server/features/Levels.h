#pragma once
#include <cstdint>
#include <string_view>

#include "base/Value.h"
#include "server/Economy.h"
#include "server/Player.h"

namespace server {
struct Game;
}

namespace server::features {

using economy::Level;

// Multiplies the coins of the next level that the player reaches.
struct LevelCoins {
    static constexpr std::string_view KEY = "levelCoins";

    std::int64_t multiplier = 1;

    void fields(auto&& field) { field("multiplier", multiplier); }
};

// Counts experience, and pays the prize of each level reached. Gives the `levelUps` of a reply: nothing if none was.
base::Value gainExperience(Player& player, std::int64_t xp);

// Once a player has reached that level, the client opens this dialog of its own accord.
void openAtLevel(Game& game, int level, const char* dialog);

}  // namespace server::features
