#pragma once
#include <array>
#include <cstdint>
#include <iosfwd>
#include <string>
#include <utility>
#include <vector>

#include "server/Chance.h"
#include "server/slots/Jackpot.h"
#include "server/slots/Outcome.h"
#include "server/tuning/Expectation.h"

namespace server::tuning {

// Plays a machine for a long time, at one coin a line, and keeps count. A round is a paid spin with all that it leads
// to. Throws std::logic_error at the first outcome that breaks a promise to the client.
class Simulation {
public:
    Simulation(const slots::Tables& tables, std::int64_t rounds, std::uint64_t seed);

    Expectation measured() const;
    double margin() const;  // of the measured return, at 95 %

    // In standard deviations from what uniform and independent stops give; at 99 % they stay below 2.58.
    double unevenness() const;
    double serialCorrelation() const;

    std::int64_t spins() const { return _rounds + _freeSpins; }
    void print(std::ostream& out, const Expectation& exact) const;

    // Its cells in the tables of content/machines/RETURNS.md, each with the heading of its column.
    using Row = std::vector<std::pair<std::string, std::string>>;
    Row returns(const Expectation& exact) const;
    Row frequencies() const;

private:
    void playRound();
    std::int64_t playSpin(slots::FreeSpins& state);
    void countStops(const slots::Outcome& outcome);
    void liveThrough(std::int64_t win);
    double deviation() const;  // of a round's win, in total bets

    const slots::Tables& _tables;
    Chance _chance;

    std::int64_t _rounds = 0;
    std::int64_t _freeSpins = 0;
    std::int64_t _lineCoins = 0;
    std::int64_t _freeSpinCoins = 0;
    std::int64_t _bonusCoins = 0;
    std::int64_t _bagCoins = 0;
    double _squares = 0;

    // Of paid spins.
    std::int64_t _triggers = 0;
    std::int64_t _bonuses = 0;
    std::int64_t _bags = 0;
    std::int64_t _respins = 0;
    std::int64_t _bumps = 0;
    std::int64_t _fivesInARow = 0;
    std::int64_t _hits = 0;
    std::int64_t _gains = 0;  // above the bet
    std::array<std::int64_t, 4> _grades{};

    std::int64_t _largestWin = 0;
    std::int64_t _losingRun = 0;
    std::int64_t _longestLosingRun = 0;
    std::int64_t _longestRound = 0;
    std::vector<std::vector<int>> _unseenPays;

    std::vector<std::vector<std::int64_t>> _stopCounts;
    double _lastStop = 0;
    double _stopProducts = 0;

    std::int64_t _purse = 0;
    std::vector<std::int64_t> _lives;  // in rounds; the last goes on
};

// What comes back of the bets through a jackpot, to who plays for it at one bet and whatever its meter shows.
double jackpotReturn(const slots::JackpotRules& rules, std::int64_t bet, std::int64_t spins, std::uint64_t seed);

}  // namespace server::tuning
