#pragma once
#include <bit>
#include <cstdint>

#include "server/slots/Tables.h"

namespace server::slots {

using SymbolSet = std::uint64_t;

// A symbol on a line, with all that it may be paid as.
struct Cell {
    Symbol symbol = NO_SYMBOL;
    SymbolSet countsAs = 0;
    bool isWild = false;

    static Cell of(const Tables& tables, Symbol symbol) {
        const auto only = [](std::size_t id) { return SymbolSet{1} << id; };
        SymbolSet set = only(symbol);
        if (tables.substitutes(symbol)) set |= (only(tables.pays.size()) - 1) & ~only(DOUBLE_WILD);
        for (const Mix& mix : tables.mixes) {
            if (std::ranges::count(mix.of, symbol) > 0) set |= only(mix.symbol);
        }
        return {symbol, set, tables.substitutes(symbol)};
    }
};

// What one line wins, in bets per line.
struct Match {
    Symbol symbol = NO_SYMBOL;
    int length = 0;
    int wilds = 0;
    int pay = 0;
};

// The best win of a line, from the left. `cellAt(reel)` is not asked beyond the first cell that ends every match.
Match bestMatch(const Tables& tables, auto cellAt) {
    const int reels = tables.reelCount();
    Match best;
    int wilds = 0;
    int factor = 1;
    SymbolSet alive = cellAt(0).countsAs;
    for (int length = 1; alive != 0; ++length) {
        const Cell& last = cellAt(length - 1);
        wilds += last.isWild;
        if (last.symbol == DOUBLE_WILD) factor *= 2;
        const SymbolSet goingOn = length < reels ? alive & cellAt(length).countsAs : 0;
        for (SymbolSet ended = length < 2 ? 0 : alive & ~goingOn; ended != 0; ended &= ended - 1) {
            const auto symbol = Symbol(std::countr_zero(ended));
            const int pay = tables.pay(symbol, length) * (symbol == DOUBLE_WILD ? 1 : factor);
            if (pay > best.pay) best = {symbol, length, wilds, pay};
        }
        alive = goingOn;
    }
    return best;
}

}  // namespace server::slots
