#pragma once
#include <array>

#include "server/slots/Tables.h"

namespace server::tuning {

// How often a line of a free spin runs through locked wilds on just these reels, a bit for each.
using LockedShares = std::array<double, 1 << slots::MAX_REELS>;

// The one figure that is simulated, with a fixed seed. It depends only on where scatters and specials stand.
LockedShares lockedSharesOf(const slots::Tables& tables, int rounds);

// What a paid spin is worth, in total bets, worked out from the strips.
struct Expectation {
    double lines = 0;  // respins included
    double freeSpins = 0;
    double bonus = 0;  // also those won in free spins
    double bags = 0;
    double freeSpinChance = 0;
    double bonusChance = 0;
    double spinsWonByAFreeSpin = 0;  // a round ends only if this is below 1

    static Expectation of(const slots::Tables& tables, const LockedShares& locked = {1});

    double total() const { return lines + freeSpins + bonus + bags; }
};

}  // namespace server::tuning
