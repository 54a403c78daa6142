#pragma once
#include <algorithm>
#include <cstdint>
#include <optional>
#include <vector>

#include "server/slots/FreeSpins.h"
#include "server/slots/Match.h"

namespace server::slots {

enum class Grade { PLAIN, BIG, SUPER, MEGA };

constexpr int BIG_WIN_BETS = 10;
constexpr int SUPER_WIN_BETS = 25;
constexpr int MEGA_WIN_BETS = 50;

constexpr Grade gradeOf(std::int64_t win, std::int64_t totalBet) {
    if (win >= MEGA_WIN_BETS * totalBet) return Grade::MEGA;
    if (win >= SUPER_WIN_BETS * totalBet) return Grade::SUPER;
    return win >= BIG_WIN_BETS * totalBet ? Grade::BIG : Grade::PLAIN;
}

// Where the reels stand, and what they show: mystery symbols closed, and what lies beneath locked wilds.
struct Landing {
    std::array<int, MAX_REELS> stops{};
    Grid grid{};
};

struct LineWin {
    int line = 0;
    Match match;
    std::int64_t coins = 0;
};

struct Respin {
    Landing first;
    std::int64_t firstWin = 0;
    std::vector<int> reels;  // that spin again
};

// One spin, whole.
struct Outcome {
    std::int64_t lineBet = 0;
    std::int64_t totalBet = 0;
    bool isFree = false;
    int multiplier = 1;  // of the free spin that this is, or of those that it starts

    Landing landing;  // the last
    Symbol mystery = NO_SYMBOL;
    std::optional<Respin> respin;
    std::optional<Landing> beforeBump;

    std::vector<LineWin> lineWins;
    std::int64_t win = 0;  // of the lines, those before a respin too
    std::int64_t bag = 0;
    int freeSpinsWon = 0;
    bool hasBonus = false;
    bool hasPrize = false;

    FreeSpins after;

    Grade grade() const { return gradeOf(win, totalBet); }
    bool hasFiveInARow() const {
        return std::ranges::any_of(lineWins, [](const LineWin& won) { return won.match.length == 5; });
    }
};

}  // namespace server::slots
