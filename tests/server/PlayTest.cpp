/*
 * Plays spins with forced symbols on a small machine and checks wins, free spins and locked wilds.
 * The state after a spin is fed into the next one, so a sequence of spins in a test forms one
 * round. Tests alter their own copy of the tables, and chance starts from a fixed seed.
 */
#include <gtest/gtest.h>

#include "server/slots/Play.h"
#include "tests/server/SmallMachine.h"

namespace {

using namespace server::slots;
using Symbols = std::vector<std::vector<int>>;

class PlayTest : public testing::Test {
protected:
    Outcome spin(const Symbols& symbols) {
        const Outcome outcome = play(tables, state, 10, chance, {.symbols = symbols});
        // Without this, free spins won and places locked would be forgotten before the next spin.
        state = outcome.after;
        return outcome;
    }
    // These on the middle line, and nothing around them.
    Outcome spinLine(const std::vector<int>& line) {
        Symbols symbols;
        for (const int symbol : line) symbols.push_back({8, symbol, 9});
        return spin(symbols);
    }

    Tables tables = smallMachine().tables;
    FreeSpins state;
    server::Chance chance{1};
};

TEST_F(PlayTest, ALinePaysItsBestWinFromTheLeft) {
    tables.freeSpinReels = tables.reels;
    tables.freeSpinReels[0].push_back(DOUBLE_WILD);
    // Pays are looked up by symbol, so the table must reach DOUBLE_WILD before that row is
    // written. Within a row the first number is for two in a row: {0, 1000} pays 1000 for three.
    tables.pays.resize(DOUBLE_WILD + 1);
    tables.pays[DOUBLE_WILD] = {0, 1000};
    tables.pays[15] = {0, 1, 2, 3};
    tables.mixes = {{15, {4, 5}}};
    // A match is symbol, length, wilds and pay. Three wilds before two 4s count as three 3s for
    // 30, since five 4s would bring 20. Three 4s pay 5, and two 2x wilds among them make it 5 * 2
    // * 2 = 20.
    const struct {
        const char* what;
        std::vector<int> line;
        Match match;
    } cases[] = {
        {"not from the left", {6, 3, 3, 3, 3}, {}},
        {"too short", {4, 4, 6, 4, 4}, {}},
        {"a pair", {3, 3, 6, 3, 3}, {3, 2, 0, 2}},
        {"five with wilds", {0, 4, 0, 4, 4}, {4, 5, 2, 20}},
        {"wilds as a better symbol than the one that follows", {0, 0, 0, 4, 4}, {3, 3, 3, 30}},
        {"no wild for a scatter", {1, 0, 1, 0, 6}, {}},
        {"a mix", {4, 5, 0, 5, 6}, {15, 4, 1, 2}},
        {"a kind before a longer mix", {4, 4, 4, 5, 5}, {4, 3, 0, 5}},
        {"each 2x wild within the win", {4, 27, 27, 6, 27}, {4, 3, 2, 20}},
        {"2x wilds as themselves", {27, 27, 27, 6, 6}, {27, 3, 3, 1000}},
    };
    for (const auto& [what, line, match] : cases) {
        SCOPED_TRACE(what);
        // Set anew for each case, as spinLine replaces it. The line bet of 7 turns a pay of 20
        // into 140.
        state = {.left = 1, .lineBet = 7};
        const Outcome outcome = spinLine(line);
        EXPECT_EQ(outcome.win, match.pay * 7);
        ASSERT_EQ(outcome.lineWins.size(), match.pay > 0 ? 1u : 0u);
        if (match.pay == 0) continue;
        const Match& found = outcome.lineWins[0].match;
        EXPECT_EQ(std::tie(found.symbol, found.length, found.wilds), std::tie(match.symbol, match.length, match.wilds));
    }
}

TEST_F(PlayTest, OnlyTheFreeSpinsThemselvesAreMultiplied) {
    const Symbols scattersAndAWin{{1, 4, 8}, {8, 4, 1}, {9, 4, 8}, {8, 6, 9}, {1, 6, 9}};
    EXPECT_EQ(spin(scattersAndAWin).win, 50);
    EXPECT_EQ(state.left, 2);
    // This spin is free, so 50 becomes 150. It uses one of the two left and wins two more: 2 - 1 +
    // 2 = 3.
    EXPECT_EQ(spin(scattersAndAWin).win, 150);
    EXPECT_EQ(state.left, 3);
    for (int left = 3; left > 0; --left) EXPECT_EQ(spinLine({4, 4, 4, 6, 6}).win, 150);
    EXPECT_EQ(spinLine({4, 4, 4, 6, 6}).win, 50);
}

TEST_F(PlayTest, TheSpecialsOfARunLockUntilTheRoundEnds) {
    tables.freeSpins = {.awards = {0, 0, 0, 0, 0, 2}, .from = 5, .retriggerFrom = 5, .inRun = true, .locksWilds = true};
    EXPECT_EQ(spin({{1, 14, 8}, {1, 14, 8}, {8, 9, 8}, {1, 1, 1}, {8, 9, 8}}).freeSpinsWon, 0) << "the run is broken";
    // The first three reels hold three 1s and two 14s, which makes five. The 14 on the last reel
    // stands beyond a gap, so it neither counts nor locks.
    EXPECT_EQ(spin({{1, 14, 8}, {1, 14, 8}, {8, 9, 1}, {8, 9, 8}, {8, 14, 8}}).freeSpinsWon, 2);
    EXPECT_TRUE(state.isLocked(0, 1) && state.isLocked(1, 1));
    EXPECT_FALSE(state.isLocked(0, 0) || state.isLocked(4, 1));

    // Locked wilds on the first two reels join the 4 for three in a row, while the symbols that
    // landed beneath them still count: 1 + 3 + 1 = 5.
    const Outcome beneath = spin({{8, 1, 8}, {1, 1, 1}, {8, 4, 14}, {8, 9, 8}, {8, 9, 8}});
    EXPECT_EQ(beneath.win, 50) << "wild on the line, and scatters still";
    EXPECT_EQ(beneath.freeSpinsWon, 2);
    EXPECT_TRUE(state.isLocked(2, 2));
    while (state.left > 0) spinLine({6, 6, 14, 6, 6});
    EXPECT_EQ(spinLine({6, 6, 4, 6, 6}).win, 0);
}

TEST_F(PlayTest, WhatIsForcedButDoesNotFitIsDrawn) {
    // A strip has stops 0 to 13, so -1 and 14 do not fit and are drawn, and the sixth stop has no
    // reel. The value 256 + 4 would pass for a 4 if it were cut to a byte.
    const Forced forced{.stops = {3, std::nullopt, -1, 14, 13, 5}, .symbols = {{99, 256 + 4, 12, 3, 3}}, .mystery = 1};
    const Landing landing = play(tables, state, 10, chance, forced).landing;
    EXPECT_EQ(landing.grid[0], (Column{0, 6, 7, NO_SYMBOL}));
    EXPECT_EQ(landing.grid[4], (Column{7, 3, 4, NO_SYMBOL})) << "round the end of the strip";
    for (const int stop : landing.stops) EXPECT_TRUE(stop >= 0 && stop < 14);
}

}  // namespace
