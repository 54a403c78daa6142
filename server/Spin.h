#pragma once
#include <optional>

#include "server/Machine.h"
#include "server/slots/Outcome.h"

namespace server {

// A spin that has been played and booked.
struct Spin {
    const Machine& machine;
    slots::Outcome outcome;
    std::optional<int> prizeSymbol;
    bool wantsSticker = false;  // this and the next by order of staff or a test
    bool wantsJackpot = false;
    bool hasDoubleXp = false;
    std::int64_t tournamentPeriod = 0;  // that the client knows
};

}  // namespace server
