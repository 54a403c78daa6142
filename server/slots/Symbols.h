#pragma once
#include <algorithm>
#include <array>
#include <cstdint>
#include <vector>

namespace server::slots {

// The ids that mean something; all others are plain symbols.
using Symbol = std::uint8_t;
constexpr Symbol WILD = 0;
constexpr Symbol SCATTER = 1;
constexpr Symbol BONUS = 2;
constexpr Symbol PRIZE = 12;
constexpr Symbol STAND_IN = 13;  // lands as the spin's mystery symbol
constexpr Symbol SPECIAL = 14;   // counts in a run of scatters, and locks as a wild
constexpr Symbol MYSTERY = 16;   // lands closed, and opens as the spin's mystery symbol
constexpr Symbol DOUBLE_WILD = 27;
constexpr Symbol NO_SYMBOL = 63;  // above all ids, and in the rows that a machine doesn't have

constexpr int MAX_REELS = 5;
constexpr int MAX_ROWS = 4;

using Strip = std::vector<Symbol>;
using Column = std::array<Symbol, MAX_ROWS>;  // what a reel shows, top row first
using Grid = std::array<Column, MAX_REELS>;

constexpr bool isWild(Symbol symbol) {
    return symbol == WILD || symbol == DOUBLE_WILD;
}

constexpr Symbol opened(Symbol symbol, Symbol mystery) {
    return symbol == STAND_IN || symbol == MYSTERY ? mystery : symbol;
}

inline int countOf(const Column& column, Symbol symbol) {
    return int(std::ranges::count(column, symbol));
}

// `stop` is the place on the strip of the top row.
inline Column windowAt(const Strip& strip, int stop, int rows) {
    Column column{NO_SYMBOL, NO_SYMBOL, NO_SYMBOL, NO_SYMBOL};
    for (int row = 0; row < rows; ++row) {
        column[row] = strip[stop];
        if (++stop == std::ssize(strip)) stop = 0;
    }
    return column;
}

}  // namespace server::slots
