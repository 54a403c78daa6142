#pragma once
#include <string_view>

namespace client::leaderboard {

// What the ways into the tournament, from the lobby and from a machine, have in common.
struct TournamentButtons {
    static bool isOpen();     // for the player's level
    static bool hasResult();  // of the last day, which he has not seen
    static void openResult();
    static void openBoards(std::string_view from);  // or he learns when they will be open. `from` is for the records
};

}  // namespace client::leaderboard
