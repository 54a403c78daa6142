#pragma once
#include <cstdint>
#include <string_view>

#include "server/Player.h"

namespace server::features {

// Which prizes a player wins: those of each machine's collection, as of old, or boxes, stickers and cards. What he has
// of the one waits while he has the other.
struct PrizeSystem {
    static constexpr std::string_view KEY = "prizeSystem";
    static constexpr int COLLECTIONS = 1;
    static constexpr int BOXES = 2;

    int cohort = BOXES;
    Time<> switched;

    void fields(auto&& field) {
        field("cohort", cohort);
        field("switched", switched);
    }
};

inline bool hasCollections(Player& player) {
    return player.record<PrizeSystem>().cohort == PrizeSystem::COLLECTIONS;
}

}  // namespace server::features
