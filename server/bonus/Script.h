#pragma once
#include <cstdint>
#include <string_view>
#include <vector>

#include "base/Value.h"
#include "server/Chance.h"
#include "server/slots/Tables.h"

namespace server::bonus {

// How one kind of bonus game is decided. It is drawn whole, and walked by the game's own stop rule: the n-th pick takes
// the n-th entry, whatever is tapped. A new kind is a subclass, or new numbers for one, and a row in Script.cpp.
class Script {
public:
    using Prizes = std::vector<slots::Weighted>;  // of the machine, in bets per line

    struct Drawn {
        std::int64_t points = 0;  // what the player will see himself win, in bets per line
        base::Value members;      // what the game reads of the result: `symbols`, `payTable` and its own
    };

    static const Script& named(std::string_view name);  // throws std::invalid_argument if there is none

    virtual ~Script() = default;
    // `lines` are those of the machine, for prizes in total bets.
    virtual Drawn draw(const Prizes& prizes, int lines, Chance& chance) const = 0;
    virtual double meanPoints(const Prizes& prizes, int lines) const = 0;  // exactly, for the tuner
    virtual bool hasFixedPrizes() const { return false; }  // the game shows its own, so the tuner leaves them alone
    // For a game that takes its prizes in coins.
    virtual void addCoins(base::Value& /*members*/, std::int64_t /*lineBet*/) const {}

protected:
    static constexpr int STRIKE = -1;  // among the ids of prizes

    static base::Value payTableOf(const Prizes& prizes);  // a prize's id is its place
    static double meanOf(const Prizes& prizes);
};

}  // namespace server::bonus
