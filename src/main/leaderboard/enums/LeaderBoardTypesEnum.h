#pragma once
#include "Vocabulary.h"

namespace client::leaderboard::enums {

enum class LeaderBoardTypesEnum {
    DAILY,   // of his group
    GLOBAL,  // of everybody who plays today
    // The server keeps no rows for these.
    FRIENDS,
    ALL_TIME,
};

constexpr std::string_view nameOf(LeaderBoardTypesEnum type) {
    constexpr std::string_view NAMES[] = {"Daily", "Global", "Friends", "All-Time"};
    return NAMES[static_cast<std::size_t>(type)];
}

constexpr std::optional<LeaderBoardTypesEnum> getLeaderBoardTypeByName(std::string_view name) {
    using enum LeaderBoardTypesEnum;
    for (const LeaderBoardTypesEnum type : {DAILY, GLOBAL, FRIENDS, ALL_TIME}) {
        if (nameOf(type) == name) return type;
    }
    return std::nullopt;
}

}  // namespace client::leaderboard::enums

using client::leaderboard::enums::LeaderBoardTypesEnum;
