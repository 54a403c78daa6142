#pragma once
#include <cstdint>
#include <vector>

#include "server/features/ComputerPlayers.h"
#include "server/features/TournamentStage.h"

namespace server::features {

// One day of the tournament, as a player joined it. It decides who his rivals are and how they play.
struct TournamentRound {
    Day period;  // 0 if he hasn't joined
    std::int64_t group = 0;
    int level = 1;
    TournamentStage stage;

    void fields(auto&& field) {
        field("period", period);
        field("group", group);
        field("level", level);
        field("step", stage.step);
    }
};

struct TournamentRival {
    ComputerPlayer person;
    TournamentStage stage;
    int level = 1;
    std::int64_t score = 0;
};

// All computer players, so many seconds after the day began: first those of the player's group, then the others. Their
// points come with the time alone, whatever he does.
std::vector<TournamentRival> rivalsIn(const TournamentRound& round, std::int64_t seconds);

}  // namespace server::features
