/*
 * Refuses tables that a spin could not play. check() goes through a list of demands and throws
 * with the message of the first one that fails. It starts with the sizes of grid, strips and
 * lines, which the spin relies on when it indexes by reel and row, and goes on to features that
 * need or exclude each other.
 */
#include "server/slots/Tables.h"

#include <stdexcept>

namespace server::slots {

void Tables::check() const {
    using std::ranges::all_of;
    const auto demand = [](bool isSo, const char* what) {
        if (!isSo) throw std::invalid_argument(what);
    };
    const auto isSymbol = [](int id) { return id >= 0 && id < NO_SYMBOL; };
    // A strip shorter than the window would wrap around and show the same stop twice.
    const auto isStrip = [&](const Strip& strip) { return std::ssize(strip) >= rows && all_of(strip, isSymbol); };
    const auto isLine = [&](const Line& line) {
        return line.size() == reels.size() && all_of(line, [&](int row) { return row >= 0 && row < rows; });
    };
    const auto hasWeight = [](const auto& item) { return item.weight > 0; };
    const auto stands = [&](Symbol symbol) { return hasOnStrips(symbol, false) || hasOnStrips(symbol, true); };

    demand(reelCount() >= 3 && reelCount() <= MAX_REELS && rows >= 1 && rows <= MAX_ROWS, "The grid has no such size");
    // Without strips of their own, free spins use the normal ones and pass.
    demand(strips(true).size() == reels.size(), "Free spins need a strip for each reel");
    demand(all_of(reels, isStrip) && all_of(freeSpinReels, isStrip), "A strip is too short, or has an unknown symbol");
    demand(!lines.empty() && all_of(lines, isLine), "A line leaves the grid");
    // Ids are bits of a 64-bit set when lines are matched, and bit 63 belongs to NO_SYMBOL.
    demand(pays.size() < NO_SYMBOL && all_of(mixes, isSymbol, &Mix::symbol), "An unknown symbol pays");
    demand(!hasOnStrips(DOUBLE_WILD, false), "The 2x wild is for free spins only");
    demand(all_of(mystery, hasWeight) && all_of(sacks, hasWeight), "A choice has no weight");
    demand(all_of(
               mystery, [&](int id) { return isSymbol(id) && id != SCATTER && id != BONUS && id != SPECIAL; },
               &Weighted::value),
           "A mystery symbol triggers nothing");
    // Either both are there or neither is.
    demand(mystery.empty() != (stands(MYSTERY) || stands(STAND_IN)), "Mystery symbols and their choices come together");
    demand(mystery.empty() || (!respin && bumpEvery == 0), "The client opens no mystery symbol of a first landing");
    demand(!respin || (!freeSpins.locksWilds && sacks.empty()), "Respins go with neither locked wilds nor sacks");
    demand(!bonus || (!bonus->prizes.empty() && all_of(bonus->prizes, hasWeight)), "The bonus game has no prizes");
    demand(bonus || !sacks.empty() || !stands(BONUS), "Bonus symbols need a bonus game");
    demand(bonus || std::ranges::none_of(sacks, &Sack::bonus), "A sack holds a bonus game that the machine lacks");
    // A free spin gives bags no weight and draws until it finds another sack, so without one it
    // would never end.
    demand(sacks.empty() || (freeSpins.awards.empty() && std::ranges::count(sacks, 0, &Sack::bets) > 0),
           "Sacks take the place of scatters, and not all of them are bags");
}

}  // namespace server::slots
