#pragma once
#include <set>
#include <string_view>

#include "server/Game.h"

namespace server::features {

// The machines that a player has opened with keys.
struct Unlocked {
    static constexpr std::string_view KEY = "unlocked";

    std::set<int> machines;

    void fields(auto&& field) { field("machines", machines); }
};

bool isReleased(const Game& game, const Machine& machine);
bool isPlayable(const Game& game, Player& player, const Machine& machine);
bool hasLocks(Game& game, Player& player);  // that keys would open, if only once the machine has come

// The machine that a message names in `sm`; refuses one that the player may not play. Staff may play them all.
const Machine& playableMachine(Game& game, Player& player, const Value& message);

}  // namespace server::features
