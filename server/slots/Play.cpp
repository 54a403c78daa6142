/*
 * Plays one spin of a slot machine from its tables, the state left by the spin before, and chance.
 * play() fills in the bet and whether the spin is free, then a Turn works through the steps and
 * writes its results into the shared Outcome. Their order matters: lines need the mystery symbol,
 * a respin replaces the landing before the final lines are paid, and a bump is judged by the win.
 * Scatters, bonus symbols and sacks are counted on the last landing.
 */
#include "server/slots/Play.h"

#include <span>

namespace server::slots {

namespace {

// The steps of one spin.
class Turn {
public:
    // The strips are chosen here, so outcome.isFree must be set before. Everything is held by
    // reference and must outlive the turn.
    Turn(const Tables& tables, const FreeSpins& before, Chance& chance, const Forced& forced, Outcome& outcome)
        : _tables(tables),
          _strips(tables.strips(outcome.isFree)),
          _before(before),
          _chance(chance),
          _forced(forced),
          _outcome(outcome) {}

    void play() {
        land();
        drawMystery();
        if (_tables.respin && !_outcome.hasPrize) respin();
        // Added, not assigned, since a respin has already put the win of the first landing here.
        _outcome.win += payLines(_outcome.landing.grid, &_outcome.lineWins);
        if (canBump()) bump();
        countScatters();
        if (_tables.sacks.empty()) {
            countBonusSymbols();
        } else {
            openSack();
        }
    }

private:
    int reelCount() const { return _tables.reelCount(); }

    void stopAt(Landing& landing, int reel, int stop) const {
        landing.stops[reel] = stop;
        landing.grid[reel] = windowAt(_strips[reel], stop, _tables.rows);
    }

    // Gives nothing for a reel without a forced stop or for one beyond its strip, and the caller
    // then falls back to its own choice.
    std::optional<int> forcedStop(const std::vector<std::optional<int>>& stops, int reel) const {
        const std::optional<int> stop = reel < std::ssize(stops) ? stops[reel] : std::nullopt;
        return stop && *stop >= 0 && *stop < std::ssize(_strips[reel]) ? stop : std::nullopt;
    }

    void land() {
        for (int reel = 0; reel < reelCount(); ++reel) {
            const std::optional<int> forced = forcedStop(_forced.stops, reel);
            stopAt(_outcome.landing, reel, forced ? *forced : _chance.below(_strips[reel].size()));
            if (reel < std::ssize(_forced.symbols)) overwrite(_outcome.landing.grid[reel], _forced.symbols[reel]);
        }
        // Comes before the lines are paid, so they see the prize and not the symbol it covers.
        if (_forced.prize) putPrize(_tables, _outcome);
    }

    // The client has pictures only for what stands on the strips.
    void overwrite(Column& column, const std::vector<int>& symbols) const {
        for (int row = 0; row < _tables.rows && row < std::ssize(symbols); ++row) {
            const auto symbol = Symbol(symbols[row]);
            // The first test catches numbers that don't fit a Symbol: 256 would turn into 0, a
            // wild. A refused number leaves the symbol that landed.
            if (symbol == symbols[row] && _tables.hasOnStrips(symbol, _outcome.isFree)) column[row] = symbol;
        }
    }

    void drawMystery() {
        if (_tables.mystery.empty()) return;
        const bool isForced = std::ranges::count(_tables.mystery, _forced.mystery.value_or(-1), &Weighted::value) > 0;
        _outcome.mystery = Symbol(isForced ? *_forced.mystery : _chance.weighted(_tables.mystery).value);
    }

    void respin() {
        const std::span columns(_outcome.landing.grid.data(), reelCount());
        int held = 0;
        for (const Column& column : columns) {
            if (_tables.respin->holds(column)) {
                ++held;
            } else if (!_tables.respin->lets(column)) {
                // One reel that would spin again shows a scatter or bonus symbol, which rules out
                // the whole respin.
                return;
            }
        }
        // With all reels held there would be nothing left to spin.
        if (held < _tables.respin->from || held == reelCount()) return;

        // The first landing is paid and copied before the loop below overwrites its reels. Its
        // line wins are not listed, only their sum is kept.
        _outcome.win = payLines(_outcome.landing.grid);
        _outcome.respin = Respin{_outcome.landing, _outcome.win};
        for (int reel = 0; reel < reelCount(); ++reel) {
            // The columns are a view of the live grid, but each reel is tested before it is spun
            // itself, so new symbols don't change which reels are held.
            if (_tables.respin->holds(columns[reel])) continue;
            _outcome.respin->reels.push_back(reel);
            stopAt(_outcome.landing, reel, _chance.below(_strips[reel].size()));
        }
    }

    std::int64_t payLines(const Grid& grid, std::vector<LineWin>* wins = nullptr) const {
        Cell cells[MAX_REELS][MAX_ROWS];
        for (int reel = 0; reel < reelCount(); ++reel) {
            for (int row = 0; row < _tables.rows; ++row) {
                // The grid keeps what lies beneath a locked wild; only the cells used for paying
                // show the wild.
                const bool isLocked = _outcome.isFree && _before.isLocked(reel, row);
                cells[reel][row] = Cell::of(_tables, isLocked ? WILD : opened(grid[reel][row], _outcome.mystery));
            }
        }
        // A paid spin counts once, whatever multiplier the state before it holds.
        const std::int64_t stake = _outcome.lineBet * (_outcome.isFree ? _before.multiplier : 1);
        std::int64_t total = 0;
        for (int line = 0; line < _tables.lineCount(); ++line) {
            const Tables::Line& rows = _tables.lines[line];
            const Match match = bestMatch(_tables, [&](int reel) -> const Cell& { return cells[reel][rows[reel]]; });
            if (match.pay == 0) continue;
            total += match.pay * stake;
            if (wins) wins->push_back({line, match, match.pay * stake});
        }
        return total;
    }

    // A bumped reel redraws itself from its strip, so the grid must be the strips' own.
    bool canBump() const {
        return !_outcome.respin && !_outcome.hasPrize && _tables.mystery.empty() && _forced.symbols.empty();
    }

    void bump() {
        // Starts as a copy of the final landing. Only this copy is moved, so the bump changes
        // neither the win nor the odds.
        Landing first = _outcome.landing;
        for (int reel = 0; reel < reelCount(); ++reel) {
            if (const auto stop = forcedStop(_forced.stopsBeforeBump, reel)) stopAt(first, reel, *stop);
        }
        // Forced stops that differ from the final ones skip the draw and the checks below.
        if (first.stops == _outcome.landing.stops) {
            if (_tables.bumpEvery <= 0 || _outcome.win == 0 || _chance.below(_tables.bumpEvery) != 0) return;
            const int reel = _chance.below(reelCount());
            const int length = int(_strips[reel].size());
            // One stop forward or back, around the end of the strip: from stop 0 of 30, back is (0
            // + 29) % 30 = 29.
            stopAt(first, reel, (first.stops[reel] + (_chance.below(2) ? 1 : length - 1)) % length);
            // A bump never seems to take anything away.
            const Column& shown = first.grid[reel];
            if (payLines(first.grid) >= _outcome.win || countOf(shown, SCATTER) + countOf(shown, BONUS) > 0) return;
        }
        _outcome.beforeBump = first;
    }

    void countScatters() {
        const FreeSpinRules& rules = _tables.freeSpins;
        int scatters = 0;
        int reels = 0;
        for (; reels < reelCount(); ++reels) {
            const int here = rules.scattersIn(_outcome.landing.grid[reels]);
            // Ends the run at the first reel without a scatter or special. If reels 0 to 2 have
            // one and reel 3 has none, reels stays 3 and reel 4 no longer counts.
            if (rules.inRun && here == 0) break;
            scatters += here;
        }
        award(rules.award(scatters, _outcome.isFree), rules.multiplier);
        if (_outcome.freeSpinsWon == 0 || !rules.locksWilds) return;
        for (int reel = 0; reel < reels; ++reel) {
            // Locks only specials within the run. In a free spin they join the locks carried over
            // in the state.
            for (int row = 0; row < _tables.rows; ++row) {
                if (_outcome.landing.grid[reel][row] == SPECIAL) _outcome.after.lock(reel, row);
            }
        }
    }

    void countBonusSymbols() {
        int count = 0;
        for (int reel = 0; reel < reelCount(); ++reel) count += countOf(_outcome.landing.grid[reel], BONUS);
        _outcome.hasBonus = _tables.bonus && count >= BonusRules::FROM;
    }

    void openSack() {
        // Needs exactly one wild on each of reels 1 and 2 and one bonus symbol on reel 3, counted
        // from 0, with neither symbol anywhere else.
        for (int reel = 0; reel < reelCount(); ++reel) {
            if (!Sack::helpsTrigger(reel, _outcome.landing.grid[reel])) return;
        }
        // Draws again while the sack is a bag in a free spin. This ends because Tables::check()
        // demands a sack without bets.
        const Sack* sack = nullptr;
        while (!sack || sack->weightIn(_outcome.isFree) == 0) sack = &_chance.weighted(_tables.sacks);
        _outcome.bag = sack->bets * _outcome.totalBet;
        _outcome.hasBonus = sack->bonus;
        award(sack->freeSpins, sack->multiplier);
    }

    // Spins that are won in a round join it, at its multiplier.
    void award(int spins, int multiplier) {
        if (spins == 0) return;
        _outcome.freeSpinsWon = spins;
        _outcome.after.left += spins;
        if (!_outcome.isFree) _outcome.multiplier = _outcome.after.multiplier = multiplier;
    }

    const Tables& _tables;
    const std::vector<Strip>& _strips;
    const FreeSpins& _before;
    Chance& _chance;
    const Forced& _forced;
    Outcome& _outcome;
};

}  // namespace

void putPrize(const Tables& tables, Outcome& outcome) {
    outcome.hasPrize = true;
    // The upper of the two middle rows if their number is even: row 1 of both 3 and 4.
    outcome.landing.grid[tables.reelCount() - 1][(tables.rows - 1) / 2] = PRIZE;
}

Outcome play(const Tables& tables, const FreeSpins& before, std::int64_t lineBet, Chance& chance,
             const Forced& forced) {
    Outcome outcome;
    outcome.isFree = before.left > 0;
    // A free spin carries on the round's state with its bet, so the lineBet argument counts for
    // paid spins only.
    outcome.after = outcome.isFree ? before : FreeSpins{.lineBet = lineBet};
    // Takes off this spin before any are won: with 1 left and 5 won, 5 remain.
    outcome.after.left -= outcome.isFree;
    outcome.lineBet = outcome.after.lineBet;
    outcome.totalBet = outcome.lineBet * tables.lineCount();
    outcome.multiplier = outcome.after.multiplier;
    Turn(tables, before, chance, forced, outcome).play();
    // The round is over, so its multiplier and locked wilds must not reach the next spin.
    if (outcome.after.left == 0) outcome.after = FreeSpins{.lineBet = outcome.lineBet};
    return outcome;
}

}  // namespace server::slots
