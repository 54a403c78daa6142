#pragma once
#include "Vocabulary.h"

namespace client::leaderboard::enums {

// The zones of a board, by how many stages they move a player at the end of the day. Who stays is in none.
struct LeaderBoardStageMovementEnum {
    int movement;
    std::string_view name;

    static const LeaderBoardStageMovementEnum* getTypeByMovement(int movement) {  // null if that is no zone
        static constexpr LeaderBoardStageMovementEnum ZONES[] = {
            {2, "Double Promotion Zone"}, {1, "Promotion Zone"}, {-1, "Demotion Zone"}};
        const auto* const found = std::ranges::find(ZONES, movement, &LeaderBoardStageMovementEnum::movement);
        return found == std::end(ZONES) ? nullptr : found;
    }
};

}  // namespace client::leaderboard::enums
