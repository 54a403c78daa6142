#pragma once
#include <string_view>

namespace client::leaderboard {

// What the ways into the tournament, from the lobby and from a machine, have in common.
struct TournamentButtons {
    static bool isOpen();     // for the player's level
    static bool hasResult();  // of the last day, which he has not seen
    // His result comes first; otherwise the boards open, or he learns when they will. `from` is for the records.
    static void tapped(std::string_view from);
};

}  // namespace client::leaderboard
