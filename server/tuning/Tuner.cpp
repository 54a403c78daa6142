/*
 * Turns a design into tables whose reckoned return meets the target. The constructor does the work
 * in stages that build on each other: counts of the triggers, strips of the free spins, prizes of
 * the bonus, pays, and last single stops. The stages change _tables and read the effect back
 * through expectation(), so that a later, finer one makes up for what an earlier one leaves over.
 * quietStops() then draws from the finished tables.
 */
#include "server/tuning/Tuner.h"

#include <cmath>
#include <stdexcept>

#include "server/bonus/Script.h"
#include "server/slots/Play.h"

namespace server::tuning {

using namespace slots;

namespace {

constexpr double MAX_SPINS_WON_BY_A_FREE_SPIN = 0.5;
constexpr double CLOSE_ENOUGH = Tuner::TOLERANCE / 10;
constexpr int MAX_SWAPS_TRIED = 1000;
constexpr int MAX_QUIET_DRAWS = 100000;

// The nearest of 1, 2, 3, 4, 5, 6, 8, 10, 12, 15, 20, 25, 30, 40, 50, 60, 75, 100, 120 and so on.
int handsome(double wanted) {
    std::vector<int> numbers{1, 2, 3, 4, 5, 6, 8};
    for (int tens = 1; tens <= 100000; tens *= 10) {
        for (const int number : {10, 12, 15, 20, 25, 30, 40, 50, 60, 75}) numbers.push_back(number * tens);
    }
    // The distance is one of ratios: 9 gives 10, since 10/9 is less than 9/8. Anything below 1
    // gives 1, so that no pay is rounded down to nothing.
    return std::ranges::min(numbers, {}, [&](int number) { return std::abs(std::log(number / wanted)); });
}

// `missAt(scale)` applies a scale and tells how far above the target that is. The best one is left applied.
void findScale(auto missAt) {
    // Halves the range at its geometric mean, because a scale works by ratio. Twenty halvings
    // leave low and high about 0.001 % apart. The miss has to grow with the scale, or the search
    // goes astray.
    double low = 0.01;
    double high = 1000;
    for (int step = 0; step < 20; ++step) {
        const double middle = std::sqrt(low * high);
        (missAt(middle) < 0 ? low : high) = middle;
    }
    // high is measured last and so stays applied, unless low turns out to be closer and is applied
    // again.
    const double missAtLow = missAt(low);
    if (std::abs(missAt(high)) > std::abs(missAtLow)) missAt(low);
}

}  // namespace

Tuner::Tuner(Design design) : _design(std::move(design)), _tables(_design.rules), _counts(_design.reelCount()) {
    // Provisional pays: enrichFreeSpins() compares two parts of the return, which need pays to be
    // there at all.
    setPays(1);
    setTriggerCounts();
    enrichFreeSpins();
    _tables.check();
    const Expectation first = expectation();
    // If a free spin wins 0.5 more on average, it stands for 1 + 0.5 + 0.25 and so on, 2 in all;
    // from there on the design is refused. This comes before the rounds with locked wilds are
    // played.
    if (first.spinsWonByAFreeSpin >= MAX_SPINS_WON_BY_A_FREE_SPIN) {
        throw std::invalid_argument("Free spins retrigger too often");
    }
    if (first.freeSpinChance > 0) _locked = lockedSharesOf(_tables, _design.lockedRounds);
    // The bonus goes before the pays: miss() is about the whole return, so the pays fill what the
    // bonus leaves.
    scaleBonus();
    findScale([&](double scale) {
        setPays(scale);
        return miss();
    });
    swapLowSymbols();
    if (std::abs(miss()) > TOLERANCE) {
        throw std::invalid_argument("The return can't be met: try other pays or another seed");
    }
}

void Tuner::layOutStrips() {
    const auto stripsOf = [&](const std::vector<Counts>& counts, std::uint64_t seed) {
        std::vector<Strip> strips;
        for (int reel = 0; reel < std::ssize(counts); ++reel) {
            strips.push_back(layOut(_design, reel, counts[reel], seed + reel));
        }
        return strips;
    };
    // The two sets take their seeds from neighbouring blocks of MAX_REELS numbers, so that their
    // reels don't share any: with seed 3 they begin at 6 * MAX_REELS and 7 * MAX_REELS. As long as
    // _freeSpinCounts is empty, so is the second set.
    _tables.reels = stripsOf(_counts, _design.seed * 2 * MAX_REELS);
    _tables.freeSpinReels = stripsOf(_freeSpinCounts, (_design.seed * 2 + 1) * MAX_REELS);
}

// One stack more on one reel after the other, until `measure()` is nearest to the target.
template <class Measure>
void Tuner::addStacks(const Design::Item& item, std::vector<Counts>& counts, double target, Measure measure) {
    // `counts` has to be _counts or _freeSpinCounts: layOutStrips() reads those, and `measure()`
    // sees a new stack only once it is on a strip.
    layOutStrips();
    double before = measure();
    for (int turn = 0; before < target; ++turn) {
        const int reel = turn % _design.reelCount();
        int& stacks = counts[reel][item.id];
        if (!item.standsOn(reel)) continue;
        // An item gets at most half a strip: with 60 stops and stacks of 3, the eleventh stack
        // throws.
        if (++stacks * item.stack > _design.stops / 2) {
            throw std::invalid_argument("A feature's target is out of reach");
        }
        layOutStrips();
        const double after = measure();
        // Compares by ratio which side of the target is nearer. For 0.010, with 0.008 before and
        // 0.013 after, 1.3 is more than 1.25, so the last stack is taken off again.
        if (after >= target && after / target > target / before) {
            --stacks;
            return layOutStrips();
        }
        before = after;
    }
}

void Tuner::setTriggerCounts() {
    // A trigger without a count starts with one stack on each reel it stands on, and addStacks()
    // goes on from there. Counts given in the design stay as they are.
    for (const Design::Item& item : _design.symbols) {
        if (!item.count && !item.isTrigger()) continue;
        for (int reel = 0; reel < _design.reelCount(); ++reel) {
            _counts[reel][item.id] = item.standsOn(reel) ? item.count.value_or(1) : 0;
        }
    }
    layOutStrips();
    for (const Design::Item& item : _design.symbols) {
        if (item.count || !item.isTrigger()) continue;
        const bool isScatter = item.id == SCATTER;
        const double target = 1 / (isScatter ? _design.targets.freeSpinsEvery : _design.targets.bonusEvery);
        addStacks(item, _counts, target,
                  [&] { return isScatter ? expectation().freeSpinChance : expectation().bonusChance; });
    }
}

// Free spins get strips of their own if a symbol has a count for them, or if more wilds must bring them to their share.
void Tuner::enrichFreeSpins() {
    const Design::Targets& targets = _design.targets;
    const auto hasCount = [](const Design::Item& item) { return item.freeSpinCount.has_value(); };
    if (targets.freeSpins == 0 && std::ranges::none_of(_design.symbols, hasCount)) return;
    // Starts from the counts of the paid spins, so this must follow setTriggerCounts().
    _freeSpinCounts = _counts;
    for (const Design::Item& item : _design.symbols) {
        for (int reel = 0; reel < _design.reelCount() && item.freeSpinCount; ++reel) {
            _freeSpinCounts[reel][item.id] = item.standsOn(reel) ? *item.freeSpinCount : 0;
        }
    }
    layOutStrips();
    if (targets.freeSpins == 0) return;

    const auto wild = std::ranges::find(_design.symbols, WILD, &Design::Item::id);
    if (wild == _design.symbols.end() || _tables.freeSpins.locksWilds) {
        throw std::invalid_argument("A share for free spins needs wilds that don't lock");
    }
    // What the targets leave for the lines, in per cent; bags come as a fraction, hence the 100.
    // With 95 in all, 25 for free spins, 10 for the bonus and no bags, 60 are left, and the ratio
    // to reach is 25 / 60. It is a ratio because the pays get their scale only later.
    const double lines =
        targets.total - targets.freeSpins - (_tables.bonus ? targets.bonus : 0) - 100 * expectation().bags;
    addStacks(*wild, _freeSpinCounts, targets.freeSpins / lines, [&] {
        const Expectation expected = expectation();
        return expected.freeSpins / expected.lines;
    });
}

void Tuner::scaleBonus() {
    if (!_tables.bonus || bonus::Script::named(_tables.bonus->script).hasFixedPrizes()) return;
    findScale([&](double scale) {
        // Each try starts from the design's own prizes, or the scales would multiply. A prize of
        // 20 at scale 1.3 is 26, and becomes 25.
        _tables.bonus = _design.rules.bonus;
        for (Weighted& prize : _tables.bonus->prizes) prize.value = handsome(prize.value * scale);
        return expectation().bonus - _design.targets.bonus / 100;
    });
}

// At scale 1, three of the lowest symbol pay five bets.
void Tuner::setPays(double scale) {
    _tables.pays.clear();
    for (const Design::Item& item : _design.symbols) {
        if (item.rank == 0) continue;
        // Pays are found by symbol id, so ids that don't pay keep an empty row.
        _tables.pays.resize(std::max<std::size_t>(_tables.pays.size(), item.id + 1));
        const double ofThree = 5 * scale * std::pow(_design.payByRank, _design.lowestRank() - item.rank);
        for (int length = 2; length <= _design.reelCount(); ++length) {
            // With a payByLength of 4, the lowest symbol at scale 1 gets 5 for three, 20 for four
            // and 80 for five, which is rounded to 75.
            const double pay = ofThree * std::pow(_design.payByLength, length - 3);
            // A row begins at length 2; lengths that are too short to pay hold a 0 to keep the
            // places.
            _tables.pays[item.id].push_back(length < item.paysFrom ? 0 : handsome(pay));
        }
    }
}

// What rounded pays leave over is made up by single stops. Triggers stay where they are.
void Tuner::swapLowSymbols() {
    std::vector<Design::Item> low;
    std::ranges::copy_if(_design.symbols, std::back_inserter(low), [&](const Design::Item& item) {
        // Roughly the lower two thirds of the ranks: if the lowest is 9, those from 4 on. Symbols
        // of rank 0 drop out here.
        return !item.count && item.stack == 1 && item.rank * 3 > _design.lowestRank();
    });
    Chance chance(_design.seed);
    double missed = std::abs(miss());
    for (int tried = 0; !low.empty() && tried < MAX_SWAPS_TRIED && missed > CLOSE_ENOUGH; ++tried) {
        const int reel = chance.below(_design.reelCount());
        Strip& strip = _tables.reels[reel];
        const int stop = chance.below(strip.size());
        const Design::Item& item = chance.among(low);
        // The stop with both its neighbours, round the end of the strip if need be. The new symbol
        // may not be among them, which also rules out swapping a symbol for itself.
        const Column around = windowAt(strip, int((stop + strip.size() - 1) % strip.size()), 3);
        const Symbol old = strip[stop];
        const bool mayGo = std::ranges::count(low, old, &Design::Item::id) > 0 && std::ranges::count(strip, old) > 2;
        if (!mayGo || !item.standsOn(reel) || countOf(around, item.id) > 0) continue;
        strip[stop] = item.id;
        // A swap stays only if it brings the return closer. It exists in _tables.reels alone, so
        // another layOutStrips() would lose it.
        if (const double now = std::abs(miss()); now < missed) {
            missed = now;
        } else {
            strip[stop] = old;
        }
    }
}

std::vector<std::vector<int>> Tuner::quietStops(std::size_t count) const {
    // Any of these symbols in sight rules a spin out, even if it brings nothing.
    const auto isSpecial = [](const Column& column) {
        return countOf(column, MYSTERY) + countOf(column, STAND_IN) + countOf(column, BONUS) > 0;
    };
    Chance chance(_design.seed);
    std::vector<std::vector<int>> sets;
    for (int drawn = 0; sets.size() < count; ++drawn) {
        // The limit is for all sets together, not for each.
        if (drawn == MAX_QUIET_DRAWS) throw std::invalid_argument("The reels never show nothing");
        const Outcome spin = play(_tables, {}, 1, chance);
        if (spin.win > 0 || spin.freeSpinsWon > 0 || spin.respin || std::ranges::any_of(spin.landing.grid, isSpecial)) {
            continue;
        }
        sets.emplace_back(spin.landing.stops.begin(), spin.landing.stops.begin() + _tables.reelCount());
    }
    return sets;
}

}  // namespace server::tuning
