#pragma once
#include <cstdint>

#include "base/Value.h"
#include "server/Player.h"

namespace server::features {

// One step of the ladder of experience: what fills it, and what reaching it brings.
struct Level {
    static constexpr int HIGHEST = 3000;

    std::int64_t span = 0;
    std::int64_t coins = 0;
    int gems = 0;
    int keys = 0;
    int vipPoints = 0;

    static Level at(int number);
};

// Counts experience, and pays the prize of each level reached. Gives the `levelUps` of a reply: nothing if none was.
base::Value gainExperience(Player& player, std::int64_t xp);

}  // namespace server::features
