#pragma once
#include "Vocabulary.h"

namespace client::leaderboard::enums {

// The boards that a player may look at.
enum class LeaderBoardTypesEnum {
    DAILY,   // of his group
    GLOBAL,  // of everybody who plays today
};

constexpr std::string_view nameOf(LeaderBoardTypesEnum type) {
    return type == LeaderBoardTypesEnum::DAILY ? "Daily" : "Global";
}

}  // namespace client::leaderboard::enums

using client::leaderboard::enums::LeaderBoardTypesEnum;
