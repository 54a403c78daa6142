/*
 * Plays a game that first draws a number of knives and then lets the player throw them at
 * balloons. The number is the answer's choice, and the symbols come out in the order of the
 * throws. The total rises at the tap, without a wait.
 */
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

// Ends before the value of "choice"; a test adds the number and the closing brace.
const std::string THROW = R"({"payTable": {"0": 10, "1": 20, "2": 30, "3": 50000000}, "betAmount": 100,
    "winAmount": 5000003000, "choices": [3, 4, 5], "symbols": [3, 0, 1, 2, 0, 1, 2], "choice": )";

using KnifeGameTest = BonusVisit;

TEST_F(KnifeGameTest, EachKnifeBurstsABalloonUntilNoneIsLeft) {
    openGame(CORAL_WRECK, THROW + "3}");
    support::Ear ear(*this);
    run(0.5);
    ear.take();
    // Only the first tap starts the draw, as the single StartSpin shows.
    for (int taps = 0; taps < 3; ++taps) tapAnywhere();
    run(5);
    EXPECT_EQ(ear.take(), support::Ear::Names{"StartSpin"});
    EXPECT_FALSE(shows(PickItem::ID));
    waitFor("3 KNIVES LEFT");
    tap({PickItem::ID, 6});
    EXPECT_EQ(numberIn("TotalWin"), 5'000'000'000);
    EXPECT_TRUE(shows("2 KNIVES LEFT"));
    pickItems({0, 3});
    EXPECT_FALSE(canTap({PickItem::ID, 1}));
    EXPECT_EQ(numberIn("TotalWin"), 5'000'003'000);
    waitFor(BaseEndScreen::WIN_ID);
}

TEST_F(KnifeGameTest, AChoiceOfNoneLeadsToTheEnd) {
    openGame(CORAL_WRECK, THROW + "0}");
    tapAnywhere();
    waitFor(BaseEndScreen::WIN_ID);
}

using KnifeLookTest = InEachShape<BonusVisit>;

TEST_P(KnifeLookTest, EveryScreenFits) {
    openGame(CORAL_WRECK, THROW + "5}", GetParam());
    support::ContactSheet sheet(std::string("knives-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tapAnywhere();
    run(4.2);
    sheet.add(look(), "drawn");
    waitFor(PickItem::ID);
    pickItems({0, 3, 5});
    run(0.9);
    // The fourth of five knives, caught 0.15 seconds after its throw.
    tap({PickItem::ID, 2});
    run(0.15);
    sheet.add(look(), "game");
    tap({PickItem::ID, 6});
    run(2.2);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, KnifeLookTest, support::SHAPES, support::shapeName);

}  // namespace
