#pragma once
#include <string_view>

namespace client::leaderboard {

// By these ids the pages of the tournament's dialog are asked for.
struct LeaderPages {
    static constexpr std::string_view PROFILE = "TabPageProfile";
    static constexpr std::string_view BOARD = "TabPageLeaderboard";
    static constexpr std::string_view INFO = "TabPageInfo";
    static constexpr std::string_view PERKS = "TabPagePerks";
};

}  // namespace client::leaderboard

using client::leaderboard::LeaderPages;
