/*
 * Plays many rounds with the real engine and measures what Expectation works out, so that the two
 * can be compared. The constructor does all the playing: playRound runs a paid spin with its free
 * spins, and playSpin checks each outcome and adds to the counters, which the const methods turn
 * into figures. Bets are one coin a line, so a total bet is lineCount coins. jackpotReturn stands
 * apart and simulates the jackpot alone.
 */
#include "server/tuning/Simulation.h"

#include <cmath>
#include <ostream>
#include <stdexcept>

#include "base/Number.h"
#include "server/Books.h"
#include "server/Machine.h"
#include "server/bonus/Script.h"
#include "server/slots/Play.h"
#include "server/tuning/Promises.h"

namespace server::tuning {

using namespace slots;

// The same seed gives the same run. _unseenPays starts as a copy of the pays, and playSpin sets to
// 0 those that come up.
Simulation::Simulation(const Tables& tables, std::int64_t rounds, std::uint64_t seed)
    : _tables(tables), _chance(seed), _unseenPays(tables.pays) {
    for (const Strip& strip : tables.reels) _stopCounts.emplace_back(strip.size());
    while (_rounds < rounds) playRound();
}

void Simulation::playRound() {
    const std::int64_t freeSpinsBefore = _freeSpins;
    // A fresh state makes the first spin a paid one. What its free spins win belongs to the same
    // round, so hits, squares and losing runs are counted once for all of them.
    FreeSpins state;
    std::int64_t win = playSpin(state);
    while (state.left > 0) win += playSpin(state);

    ++_rounds;
    _squares += double(win) * double(win);
    _hits += win > 0;
    _gains += win > _tables.lineCount();
    _largestWin = std::max(_largestWin, win);
    _losingRun = win > 0 ? 0 : _losingRun + 1;
    _longestLosingRun = std::max(_longestLosingRun, _losingRun);
    _longestRound = std::max(_longestRound, _freeSpins - freeSpinsBefore);
    liveThrough(win);
}

std::int64_t Simulation::playSpin(FreeSpins& state) {
    const Outcome outcome = play(_tables, state, 1, _chance);
    // The check needs the state from before the spin, so it must come before `state` is
    // overwritten. It also makes sure that a bonus has rules before drawBonus reads them.
    if (const char* broken = brokenPromise(_tables, state, outcome)) throw std::logic_error(broken);
    state = outcome.after;
    const auto drawBonus = [this] {
        const BonusRules& rules = *_tables.bonus;
        return bonus::Script::named(rules.script).draw(rules.prizes, _tables.lineCount(), _chance).points;
    };
    const std::int64_t bonusWin = outcome.hasBonus ? drawBonus() : 0;
    _bonusCoins += bonusWin;
    _bagCoins += outcome.bag;
    // Pays start at a length of 2, so three in a row has index 1.
    for (const LineWin& won : outcome.lineWins) _unseenPays[won.match.symbol][won.match.length - 2] = 0;

    if (outcome.isFree) {
        ++_freeSpins;
        _freeSpinCoins += outcome.win;
    } else {
        _lineCoins += outcome.win;
        _triggers += outcome.freeSpinsWon > 0;
        _bonuses += outcome.hasBonus;
        _bags += outcome.bag > 0;
        _respins += outcome.respin.has_value();
        _bumps += outcome.beforeBump.has_value();
        _fivesInARow += outcome.hasFiveInARow();
        ++_grades[std::size_t(outcome.grade())];
        countStops(outcome);
    }
    return outcome.win + outcome.bag + bonusWin;
}

void Simulation::countStops(const Outcome& outcome) {
    // After a respin the first landing is counted, since held reels were kept for what they show
    // and would make the stops look uneven.
    const Landing& drawn = outcome.respin ? outcome.respin->first : outcome.landing;
    for (int reel = 0; reel < _tables.reelCount(); ++reel) {
        ++_stopCounts[reel][drawn.stops[reel]];
        // Maps the stop to the middle of its share, between -0.5 and 0.5 with a mean of 0: stop 0
        // of 80 gives -0.49375. Its product with the stop drawn before it, on the reel or spin
        // before, then averages 0 if draws are independent.
        const double stop = (drawn.stops[reel] + 0.5) / double(_stopCounts[reel].size()) - 0.5;
        _stopProducts += stop * _lastStop;
        _lastStop = stop;
    }
}

// New players, one after the other, each at the first bet until his coins are gone; without level prizes and gifts.
void Simulation::liveThrough(std::int64_t win) {
    if (_purse < Machine::FIRST_BET) {
        _purse = Books().coins;
        _lives.push_back(0);
    }
    ++_lives.back();
    // Scales the win from one coin a line to FIRST_BET in total: a win of lineCount coins just
    // returns the bet. Free spins cost nothing, as this runs once a round.
    _purse += win * Machine::FIRST_BET / _tables.lineCount() - Machine::FIRST_BET;
}

Expectation Simulation::measured() const {
    const double rounds = double(_rounds);
    const double bets = rounds * _tables.lineCount();
    return {.lines = double(_lineCoins) / bets,
            .freeSpins = double(_freeSpinCoins) / bets,
            .bonus = double(_bonusCoins) / bets,
            .bags = double(_bagCoins) / bets,
            .freeSpinChance = double(_triggers) / rounds,
            .bonusChance = double(_bonuses) / rounds};
}

double Simulation::deviation() const {
    // The mean of the squares minus the square of the mean, both in total bets. Wins of 0 and 40
    // on 20 lines give 2 - 1, a deviation of 1 bet.
    return std::sqrt(_squares / double(_rounds) / std::pow(_tables.lineCount(), 2) - std::pow(measured().total(), 2));
}

double Simulation::margin() const {
    // Half the width of a 95 % interval: a deviation of 10 bets over 1,000,000 rounds gives
    // 0.0196, or 1.96 % of the bets.
    return 1.96 * deviation() / std::sqrt(double(_rounds));
}

// Chi-square over all reels; with hundreds of degrees of freedom it is as good as normal.
double Simulation::unevenness() const {
    double chiSquare = 0;
    double freedom = 0;
    for (const auto& counts : _stopCounts) {
        const double expected = double(_rounds) / double(counts.size());
        for (const std::int64_t count : counts) chiSquare += std::pow(double(count) - expected, 2) / expected;
        freedom += double(counts.size() - 1);
    }
    // Chi-square has the mean `freedom` and the variance 2 * freedom: five strips of 80 give 395
    // and a deviation of about 28.1. Stops that are too even count as much as uneven ones.
    return std::abs(chiSquare - freedom) / std::sqrt(2 * freedom);
}

double Simulation::serialCorrelation() const {
    constexpr double VARIANCE = 1.0 / 12;  // of a uniform stop, as a share of its strip
    // The sum of n products of independent stops has a deviation of VARIANCE * sqrt(n), with one
    // product for each reel of each round.
    return std::abs(_stopProducts) / VARIANCE / std::sqrt(double(_rounds * _tables.reelCount()));
}

Simulation::Row Simulation::returns(const Expectation& exact) const {
    const auto percent = [](double share) { return share > 0 ? base::number::toFixed(share * 100, 2) : ""; };
    const Expectation found = measured();
    return {{"return", percent(found.total()) + " ± " + percent(margin())},
            {"reckoned", percent(exact.total())},
            {"lines", percent(found.lines)},
            {"free spins", percent(found.freeSpins)},
            {"bonus", percent(found.bonus)},
            {"sacks", percent(found.bags)},
            {"hit rate", percent(double(_hits) / double(_rounds))},
            {"above the bet", percent(double(_gains) / double(_rounds))}};
}

Simulation::Row Simulation::frequencies() const {
    const auto every = [&](std::int64_t count) {
        return count > 0 ? base::number::toFixed(double(_rounds) / double(count), 0) : "";
    };
    return {{"free spins", every(_triggers)}, {"bonus", every(_bonuses)},   {"sack of coins", every(_bags)},
            {"respin", every(_respins)},      {"bump", every(_bumps)},      {"five in a row", every(_fivesInARow)},
            {"big win", every(_grades[1])},   {"super", every(_grades[2])}, {"mega", every(_grades[3])}};
}

void Simulation::print(std::ostream& out, const Expectation& exact) const {
    using base::number::toFixed;
    const auto percent = [](double share) { return toFixed(share * 100, 2) + " %"; };
    const auto every = [&](std::int64_t count) {
        return count > 0 ? "1 in " + toFixed(double(_rounds) / double(count), 1) : "never";
    };
    const auto beside = [&](double found, double wanted) {
        return percent(found) + " (exact " + percent(wanted) + ")";
    };
    const Expectation found = measured();
    // Sorting needs a copy, as a const method can't reorder _lives.
    std::vector<std::int64_t> lives = _lives;
    std::ranges::sort(lives);

    out << "  return       " << beside(found.total(), exact.total()) << ", give or take " << percent(margin())
        << "\n  lines        " << beside(found.lines, exact.lines) << "\n  free spins   "
        << beside(found.freeSpins, exact.freeSpins) << ", " << every(_triggers) << "\n  bonus        "
        << beside(found.bonus, exact.bonus) << ", " << every(_bonuses) << "\n  bags         "
        << beside(found.bags, exact.bags) << ", " << every(_bags) << "\n  respins      " << every(_respins)
        << "; bumps " << every(_bumps) << "; five in a row " << every(_fivesInARow) << "\n  wins         "
        << every(_hits) << "; above the bet " << every(_gains) << "\n  grades       big " << every(_grades[1])
        << "; super " << every(_grades[2]) << "; mega " << every(_grades[3]) << "\n  in bets      deviation "
        << toFixed(deviation(), 2) << "; largest win " << _largestWin / _tables.lineCount()
        << "\n  longest      losing run " << _longestLosingRun << "; round of free spins " << _longestRound
        << "\n  median life  " << lives[lives.size() / 2] << " spins of a new player"
        << "\n  stops        uneven by " << toFixed(unevenness(), 2) << ", correlated by "
        << toFixed(serialCorrelation(), 2) << " deviations (sound below 2.58)\n  never paid  ";
    for (std::size_t symbol = 0; symbol < _unseenPays.size(); ++symbol) {
        for (std::size_t index = 0; index < _unseenPays[symbol].size(); ++index) {
            // What is still above 0 is a pay that never came up; index + 2 undoes the - 2 of
            // playSpin.
            if (_unseenPays[symbol][index] > 0) out << ' ' << index + 2 << " of symbol " << symbol << ';';
        }
    }
    out << '\n';
}

double jackpotReturn(const JackpotRules& rules, std::int64_t bet, std::int64_t spins, std::uint64_t seed) {
    constexpr std::int64_t SECONDS_A_SPIN = 4;
    Chance chance(seed);
    Jackpot jackpot = Jackpot::drawn(rules, chance);
    std::int64_t won = 0;
    for (std::int64_t spin = 0; spin < spins; ++spin) {
        for (std::int64_t left = SECONDS_A_SPIN; left > 0;) {
            // grow takes the seconds left and returns those to subtract, so a hit is paid before
            // the rest of the time goes on. Hits in this time don't count as won.
            left -= jackpot.grow(rules, left);
            if (jackpot.isHit()) jackpot.pay(rules, chance);  // to a computer player
        }
        jackpot.addBet(rules, bet);
        while (jackpot.isHit()) {
            // Read before pay, which works on the same jackpot and may change it.
            const bool isHis = jackpot.isForPlayers(rules);
            const std::int64_t coins = jackpot.pay(rules, chance);
            if (isHis) won += coins;
        }
    }
    return double(won) / double(bet * spins);
}

}  // namespace server::tuning
