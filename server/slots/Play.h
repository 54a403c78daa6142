#pragma once
#include <cstdint>
#include <optional>
#include <vector>

#include "server/Chance.h"
#include "server/slots/Outcome.h"
#include "server/slots/Tables.h"

namespace server::slots {

// What staff and tests take out of the hands of chance. What is missing, or doesn't fit the machine, is drawn as ever.
struct Forced {
    std::vector<std::optional<int>> stops;
    std::vector<std::vector<int>> symbols;  // [reel][row], over whatever the stops show
    std::optional<int> mystery;
    std::vector<std::optional<int>> stopsBeforeBump;
    bool prize = false;
};

// One spin. It is a free one, at their bet, while `before` has any left. Stops are uniform and independent: nothing
// here knows of a balance or of earlier spins.
Outcome play(const Tables& tables, const FreeSpins& before, std::int64_t lineBet, Chance& chance,
             const Forced& forced = {});

// A prize takes the place of whatever stands in the middle of the last reel.
void putPrize(const Tables& tables, Outcome& outcome);

}  // namespace server::slots
