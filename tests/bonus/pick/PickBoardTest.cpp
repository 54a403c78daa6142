/*
 * Runs a board of five items through scripts under its three stop rules, and checks when it stops,
 * whether that is a win, and what is left to reveal.
 */
#include <gtest/gtest.h>

#include "base/Json.h"
#include "bonus/pick/PickBoard.h"

namespace {

using bonus::pick::PickBoard;
using bonus::pick::PickScript;

TEST(PickBoardTest, EachRuleStopsItAndTheRestIsRevealedInOrder) {
    using Rule = PickBoard::StopRule;
    const struct {
        Rule rule;
        const char* symbols;
        int picks;
        bool won;
    } cases[] = {
        {{Rule::LIVES, 2, 3}, "[-1, -1, 1, 1, 1]", 2, false}, {{Rule::LIVES, 2, 3}, "[1, 1, 1, -1, -1]", 3, true},
        {{Rule::LIVES, 2, 3}, "[1, -1, 7, 1, -1]", 4, true},  {{Rule::LIVES, 2, 3}, "[1]", 1, true},
        {{Rule::LIVES, 1, 5}, "[1, 1, 1, 1, 1]", 5, true},    {{Rule::LIVES, 2}, "[1, -1, 1, 1, -1]", 5, false},
        {{Rule::ALIKE, 3}, "[1, 2, 1, 1, 2]", 4, true},       {{Rule::ALIKE, 3}, "[1, 2, 3, 4, 5, 6]", 5, true},
        {{Rule::PICKS, 2}, "[1, 1, 1, 1, 1]", 2, true},
    };
    for (const auto& [rule, symbols, picks, won] : cases) {
        SCOPED_TRACE(symbols);
        PickBoard board(PickScript(PickScript::read(base::json::parse(symbols).value(), {})), 5, rule);
        // The second 4 repeats an item and must not count. Picks after the stop must not count
        // either, so the whole list can be played in each case.
        for (const std::size_t item : {4, 4, 3, 2, 1, 0}) board.pick(item);
        EXPECT_EQ(board.getPicks(), picks);
        EXPECT_EQ(board.didWin(), won);
        // Picks go down from 4, so the items left are 0 upwards. "[1]" still has four to reveal,
        // though its script is used up.
        for (int left = 0; left < 5 - picks; ++left) EXPECT_EQ(board.revealNext().value().first, left);
        EXPECT_FALSE(board.revealNext());
    }
}

}  // namespace
