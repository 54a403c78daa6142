/*
 * Turns the server's result into three wishes, with prizes converted to coins, a valid stop and
 * the row where the prize comes to rest. The row comes from the machine's own symbols, so read()
 * needs the machine to be open with its spin in place. It can also hand out a fixed result of the
 * same shape, which read() takes like any other.
 */
#include "bonus/leprechaun/Wishes.h"

#include "base/Random.h"
#include "bonus/Points.h"
#include "machine/MachineBase.h"
#include "machine/MachineSymbol.h"
#include "machine/MachineSymbolData.h"
#include "machine/settings/MachineSettings.h"

namespace bonus::leprechaun {

namespace {

constexpr double LINES = 30;  // a strip counts in total bets

// Over the bonus symbol of its reel. Without one, over one of the upper two rows.
int rowOf(std::size_t wish) {
    const auto machine = MachineBase::open();
    const int rows = machine->getMachineSettings().rowCount;
    // The first wish belongs to the machine's second reel, hence the one more.
    const auto symbols = machine->getReelMachineSymbols(static_cast<int>(wish) + 1, rows);
    const auto isBonus = [](const auto* symbol) {
        return symbol && symbol->getId() == machine::MachineSymbolData::SRV_ID_BONUS;
    };
    const auto found = std::ranges::find_if(symbols, isBonus);
    const auto row = found != symbols.end() ? found - symbols.begin() : static_cast<std::ptrdiff_t>(base::random() * 2);
    // Maps machine rows 0, 1 and 2 to wish rows 1, 3 and 5. Without a bonus symbol, chance gives 1
    // or 3.
    return 1 + 2 * static_cast<int>(row);
}

}  // namespace

std::int64_t Wish::second() const {
    std::int64_t largest = 0;
    std::int64_t found = 0;
    // For 40, 5, 50, 10, 40 it finds 5, then 10, then 40, as the last 40 follows the 50. Equal
    // prizes do not count, and a strip that never falls gives 0.
    for (const std::int64_t prize : strip) {
        if (prize < largest) found = std::max(found, prize);
        largest = std::max(largest, prize);
    }
    return found;
}

std::array<Wish, Wishes::COUNT> Wishes::read(const Value& result) {
    const double bet = LINES * static_cast<double>(result["betAmount"].whole());
    std::array<Wish, COUNT> wishes;
    for (std::size_t reel = 0; reel < COUNT; ++reel) {
        Wish& wish = wishes[reel];
        for (const Value& prize : result["prizeList"][reel].items()) wish.strip.push_back(coinsFor(prize, bet));
        // Keeps the strip from being empty: the clamp below needs an upper bound of at least 0,
        // and won() and highest() need an entry.
        if (wish.strip.empty()) wish.strip.push_back(0);
        // A stop outside the strip is moved to its nearest end.
        wish.stop = static_cast<int>(
            std::clamp<std::int64_t>(result["prizeStops"][reel].whole(), 0, std::ssize(wish.strip) - 1));
        wish.row = rowOf(reel);
    }
    return wishes;
}

Value Wishes::demonstration() {
    constexpr int LENGTH = 54;
    constexpr int STEP = 5;  // between prizes, all of them below the least of the top ones
    constexpr int LESSER_PRIZES = 7;
    Value strips = Value::list();
    Value stops = Value::list();
    for (const int topPrize : {40, 40, 50}) {
        Value strip = Value::list({topPrize});
        // Runs 10, 15 and so on to 35 at place 6, then 5 at place 7 and round again, so 35 stays
        // below the least top prize of 40.
        for (int place = 1; place < LENGTH; ++place) strip.push(STEP * (1 + place % LESSER_PRIZES));
        strips.push(strip);
        // The top prize stands first in its strip, so stop 0 wins it.
        stops.push(0);
    }
    return Value::object({{"prizeList", strips},
                          {"prizeStops", stops},
                          {"prizeWins", Value::list({24'000'000, 24'000'000, 30'000'000})},
                          {"betAmount", 20'000},
                          {"winAmount", 12'600'000}});
}

}  // namespace bonus::leprechaun
