/*
 * Works out from the strips what a paid spin returns, by adding up probabilities instead of
 * playing. Strips become lists of equally likely windows, from which LineOdds takes the mean pay
 * of a line and chancesOfCounts the odds of triggers. SpinOdds gathers these once for a paid and
 * once for a free spin, and Expectation::of joins the two. Only lockedSharesOf plays rounds, and
 * its result weighs the line pays of free spins.
 */
#include "server/tuning/Expectation.h"

#include <bit>
#include <map>
#include <numeric>
#include <span>

#include "server/bonus/Script.h"
#include "server/slots/Play.h"

namespace server::tuning {

using namespace slots;

namespace {

// For each reel the windows that it may show, all equally likely and whatever the other reels show.
using Windows = std::vector<Column>;
using Reels = std::vector<Windows>;

// Equal windows stay in the list as often as they occur, since the chances are later read off as
// shares of it. Dropping duplicates would change the odds.
Reels windowsOf(const std::vector<Strip>& strips, int rows) {
    Reels reels;
    for (const Strip& strip : strips) {
        Windows& windows = reels.emplace_back();
        for (int stop = 0; stop < std::ssize(strip); ++stop) windows.push_back(windowAt(strip, stop, rows));
    }
    return reels;
}

// The mean pay of one line: all combinations of symbols, each followed only as far as it can still match.
class LineOdds {
public:
    LineOdds(const Tables& tables, const Reels& reels, const Tables::Line& line, Symbol mystery, unsigned locked)
        : _tables(tables) {
        for (int reel = 0; reel < tables.reelCount(); ++reel) {
            // Windows with the same symbol on this line are merged to keep the recursion small: 4
            // of 80 windows make one choice with chance 0.05. A locked reel has the single choice
            // WILD.
            std::map<Symbol, double> chances;
            for (const Column& window : reels[reel]) {
                chances[locked >> reel & 1 ? WILD : opened(window[line[reel]], mystery)] +=
                    1.0 / double(reels[reel].size());
            }
            for (const auto& [symbol, chance] : chances) _choices[reel].emplace_back(Cell::of(tables, symbol), chance);
        }
    }

    // `alive` holds the symbols that all cells so far can count as. Once it is empty, the
    // remaining reels are skipped: their chances add up to 1 and no run reaches them. Their
    // entries in _cells may be left from an earlier branch.
    double meanPay(int reel = 0, SymbolSet alive = ~SymbolSet{0}) {
        if (alive == 0 || reel == _tables.reelCount()) {
            return bestMatch(_tables, [&](int at) -> const Cell& { return _cells[at]; }).pay;
        }
        double mean = 0;
        for (const auto& [cell, chance] : _choices[reel]) {
            _cells[reel] = cell;
            mean += chance * meanPay(reel + 1, alive & cell.countsAs);
        }
        return mean;
    }

private:
    const Tables& _tables;
    std::array<std::vector<std::pair<Cell, double>>, MAX_REELS> _choices;
    std::array<Cell, MAX_REELS> _cells;
};

double meanPayOf(const Tables& tables, const Reels& reels, std::span<const Tables::Line> lines, unsigned locked = 0) {
    const std::vector<Weighted> mysteries = tables.mystery.empty() ? std::vector<Weighted>(1) : tables.mystery;
    double sum = 0;
    double weights = 0;
    for (const Tables::Line& line : lines) {
        for (const auto& [mystery, weight] : mysteries) {
            sum += weight * LineOdds(tables, reels, line, Symbol(mystery), locked).meanPay();
            weights += weight;
        }
    }
    // The weights are added up for each line too: two lines with mystery weights 1 and 3 divide by
    // 8.
    return sum / weights;
}

// The chance of each number of counted symbols in view. A run ends at the first reel without one.
std::vector<double> chancesOfCounts(const Reels& reels, bool inRun, auto countIn) {
    constexpr int COUNTS = MAX_REELS * MAX_ROWS + 1;
    // ended[n] is the chance that the run has stopped at n symbols, going[n] that it goes on. With
    // inRun and one symbol in 1 of 4 windows on two reels, the first gives ended[0] = 0.75 and
    // going[1] = 0.25, the second ended[1] = 0.1875 and going[2] = 0.0625.
    std::vector<double> ended(COUNTS);
    std::vector<double> going(COUNTS);
    going[0] = 1;
    for (const Windows& windows : reels) {
        std::vector<double> next(COUNTS);
        for (const Column& window : windows) {
            const int here = countIn(window);
            std::vector<double>& into = inRun && here == 0 ? ended : next;
            for (int sum = 0; sum + here < COUNTS; ++sum) into[sum + here] += going[sum] / double(windows.size());
        }
        going = next;
    }
    for (int sum = 0; sum < COUNTS; ++sum) ended[sum] += going[sum];
    return ended;
}

// The means of one spin, paid or free.
struct SpinOdds {
    double lines = 0;
    double freeSpinChance = 0;
    double spins = 0;
    double multipliedSpins = 0;
    double bonusChance = 0;
    double bags = 0;

    // addRespins passes negative chances here, through addScatters, to take back what a first
    // landing had won.
    void addFreeSpins(double chance, int won, int multiplier) {
        freeSpinChance += won > 0 ? chance : 0;
        spins += chance * won;
        multipliedSpins += chance * won * multiplier;
    }

    void addScatters(const Tables& tables, const Reels& reels, bool isFree, double weight) {
        const FreeSpinRules& rules = tables.freeSpins;
        const auto scatters =
            chancesOfCounts(reels, rules.inRun, [&](const Column& shown) { return rules.scattersIn(shown); });
        for (int count = 0; count < std::ssize(scatters); ++count) {
            addFreeSpins(weight * scatters[count], rules.award(count, isFree), rules.multiplier);
        }
        if (!tables.bonus) return;
        const auto bonuses = chancesOfCounts(reels, false, [](const Column& shown) { return countOf(shown, BONUS); });
        bonusChance += weight * std::accumulate(bonuses.begin() + BonusRules::FROM, bonuses.end(), 0.0);
    }

    void addSacks(const Tables& tables, const Reels& reels, bool isFree) {
        double trigger = 1;
        for (int reel = 0; reel < tables.reelCount(); ++reel) {
            const auto helps = [&](const Column& shown) { return Sack::helpsTrigger(reel, shown); };
            // Reels stop independently, so the shares multiply: 1 in 4 on each of five reels makes
            // 1 in 1024.
            trigger *= double(std::ranges::count_if(reels[reel], helps)) / double(reels[reel].size());
        }
        double weights = 0;
        for (const Sack& sack : tables.sacks) weights += sack.weightIn(isFree);
        for (const Sack& sack : tables.sacks) {
            const double chance = trigger * sack.weightIn(isFree) / weights;
            addFreeSpins(chance, sack.freeSpins, sack.multiplier);
            bonusChance += chance * sack.bonus;
            bags += chance * sack.bets;
        }
    }

    // For each choice of held reels: the second landing pays too, and its triggers take the place of the first's.
    void addRespins(const Tables& tables, const Reels& reels, bool isFree) {
        const RespinRules& rules = *tables.respin;
        // A set bit of `held` is a reel that stays. The bound leaves out the pattern that holds
        // all reels, 31 with five of them, as nothing would spin again.
        for (unsigned held = 0; held + 1 < 1u << reels.size(); ++held) {
            if (std::popcount(held) < rules.from) continue;
            Reels first = reels;
            Reels second = reels;
            double chance = 1;
            for (std::size_t reel = 0; reel < reels.size(); ++reel) {
                const bool isHeld = held >> reel & 1;
                // Held reels keep the windows that hold, the others those that don't hold and
                // still let a respin happen. A first landing thus fits one pattern at most, and
                // the patterns' chances can be added.
                std::erase_if(first[reel], [&](const Column& shown) {
                    return isHeld ? !rules.holds(shown) : rules.holds(shown) || !rules.lets(shown);
                });
                if (isHeld) second[reel] = first[reel];
                chance *= double(first[reel].size()) / double(reels[reel].size());
            }
            if (chance == 0) continue;
            // Here all lines are averaged, because a held reel shows only some of its windows and
            // the rows are no longer alike. The pay of the first landing is already in `lines`.
            lines += chance * meanPayOf(tables, second, tables.lines);
            addScatters(tables, second, isFree, chance);
            addScatters(tables, first, isFree, -chance);
        }
    }

    static SpinOdds of(const Tables& tables, bool isFree, const LockedShares& locked) {
        const Reels reels = windowsOf(tables.strips(isFree), tables.rows);
        SpinOdds odds;
        // On whole strips one line is as good as another.
        for (unsigned pattern = 0; pattern < locked.size(); ++pattern) {
            if (locked[pattern] == 0) continue;
            odds.lines += locked[pattern] * meanPayOf(tables, reels, std::span(tables.lines).first(1), pattern);
        }
        if (tables.sacks.empty()) {
            odds.addScatters(tables, reels, isFree, 1);
        } else {
            odds.addSacks(tables, reels, isFree);
        }
        if (tables.respin) odds.addRespins(tables, reels, isFree);
        return odds;
    }
};

}  // namespace

LockedShares lockedSharesOf(const Tables& tables, int rounds) {
    if (!tables.freeSpins.locksWilds) return {1};
    Tables triggersOnly = tables;
    triggersOnly.lines.clear();
    Chance chance(1);
    LockedShares shares{};
    double lines = 0;
    for (FreeSpins state; rounds > 0;) {
        state = play(triggersOnly, state, 1, chance).after;
        // A round is used up only when a paid spin wins free spins; otherwise the next paid spin
        // follows.
        rounds -= state.left > 0;
        for (; state.left > 0; state = play(triggersOnly, state, 1, chance).after) {
            // The locks are read before the spin is played, since its lines pay with the wilds
            // locked until then.
            for (const Tables::Line& line : tables.lines) {
                unsigned pattern = 0;
                for (int reel = 0; reel < tables.reelCount(); ++reel) {
                    pattern |= unsigned(state.isLocked(reel, line[reel])) << reel;
                }
                ++shares[pattern];
                ++lines;
            }
        }
    }
    for (double& share : shares) share /= lines;
    return shares;
}

Expectation Expectation::of(const Tables& tables, const LockedShares& locked) {
    const SpinOdds paid = SpinOdds::of(tables, false, {1});
    const SpinOdds free = SpinOdds::of(tables, true, locked);
    // If a free spin wins 0.2 more on average, each one awarded becomes 1 + 0.2 + 0.04 and so on,
    // or 1.25 spins. The sum holds only while free.spins is below 1.
    const double lengthening = 1 / (1 - free.spins);  // by retriggers
    const int lineCount = tables.lineCount();
    const double bonusWin =
        tables.bonus
            ? bonus::Script::named(tables.bonus->script).meanPoints(tables.bonus->prizes, lineCount) / lineCount
            : 0;
    // The multiplier raises line pays but not the bonuses won in free spins, so one product takes
    // multipliedSpins and the other spins.
    return {.lines = paid.lines,
            .freeSpins = paid.multipliedSpins * lengthening * free.lines,
            .bonus = (paid.bonusChance + paid.spins * lengthening * free.bonusChance) * bonusWin,
            .bags = paid.bags,
            .freeSpinChance = paid.freeSpinChance,
            .bonusChance = paid.bonusChance,
            .spinsWonByAFreeSpin = free.spins};
}

}  // namespace server::tuning
