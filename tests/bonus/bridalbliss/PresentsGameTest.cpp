/*
 * Plays the game of wrapped presents, in which a pick brings coins, raises a factor or opens a
 * wheel. The script lists the picks in order, so it does not matter which present is tapped. A
 * pick that came from a wheel is settled only after the wheel has been tapped and has gone, so the
 * tests wait for it to appear and to vanish. At the end the coins are multiplied by the factor.
 */
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

// Coins, a factor, a cake that turns out to be coins, and a second chance that ends it.
const char* const PRESENTS = R"({"betAmount": 100, "winAmount": 24000, "picks": 4, "picksMade": [
    {"win": 2000}, {"win": 0, "multiplierIncrement": 2}, {"win": 4000, "fromMinigame": 1},
    {"win": 2000, "fromSecondChanceWheel": 1}, {"win": 500}, {"win": 0, "instantCollect": 1}, {"win": 0, "fromMinigame": 1}],
    "minigameOpts": {"0": {"win": 4000}, "1": {"win": 0, "multiplierIncrement": 1}, "2": {"win": 900},
        "3": {"win": 0, "multiplierIncrement": 2}, "4": {"win": 1500}, "5": {"win": 0, "instantCollect": 1}},
    "secondChanceOpts": {"0": {"win": 0, "secondChance": 1}, "1": {"win": 800}, "2": {"win": 0, "secondChance": 1},
        "3": {"win": 2000}, "4": {"win": 700}, "5": {"win": 1100}}})";

using PresentsGameTest = BonusVisit;

TEST_F(PresentsGameTest, EachOfTheHeapCanBeReached) {
    openGame(IVORY_VOWS, PRESENTS);
    tap("Play");
    run(0.5);
    const support::Sight sight;
    const auto presents = sight.find(PickItem::ID);
    EXPECT_EQ(presents.size(), 28);
    // An empty obstacle means that nothing lies over the present at the place where it would be
    // tapped.
    for (const auto* present : presents) EXPECT_EQ(sight.obstacle(*present), "");
}

TEST_F(PresentsGameTest, FactorsFlyAndWheelsSettleWhatIsInACake) {
    openGame(IVORY_VOWS, PRESENTS);
    EXPECT_FALSE(canTap({PickItem::ID, 0}));
    tapAt({20, 20});  // the card takes a tap anywhere
    tap({PickItem::ID, 0});
    run(3);
    EXPECT_EQ(numberIn("TotalWin"), 2000);
    // Number 0 again, yet this opens another present: the script moves on by one with each pick.
    tap({PickItem::ID, 0});
    strip("presents-factor", 4, 16);
    // The factor starts at 1 and the second pick adds 2.
    EXPECT_EQ(textOf("Strikes"), "MULTIPLIER x3");
    tap({PickItem::ID, 0});
    EXPECT_FALSE(canTap({PickItem::ID, 0}));
    waitFor("CakeWheel");
    run(0.5);
    tap("CakeWheel");
    strip("presents-cake", 9, 20);
    waitUntilGone("CakeWheel");
    run(2);
    // 2000 from the first pick and 4000 from the cake. The running win leaves the factor out.
    EXPECT_EQ(numberIn("TotalWin"), 6000);
    tap({PickItem::ID, 0});
    waitFor("CakeWheel");
    run(0.5);
    tap("CakeWheel");
    run(2);
    tap("CakeWheel");
    waitUntilGone("CakeWheel");
    waitFor(BaseEndScreen::WIN_ID);
    // The fourth pick adds 2000, so 8000 times 3 gives 24000. The script says 4 picks but lists
    // seven, and the last three must not count: the 500 among them would make it 8500.
    EXPECT_EQ(numberIn(BaseEndScreen::WIN_ID), 24000);
    EXPECT_TRUE(shows("WIN: 8000   MULTIPLIER: x3"));
    EXPECT_FALSE(support::Ear::find("BB_Atmosphere"));
}

TEST_F(PresentsGameTest, ASecondChanceThatBringsNoCoinsLeavesAnEmptyPlace) {
    openGame(IVORY_VOWS, R"({"betAmount": 100, "winAmount": 500, "picks": 2,
        "picksMade": [{"win": 0, "fromSecondChanceWheel": 1, "secondChance": 1}, {"win": 500}],
        "secondChanceOpts": {"0": {"win": 0, "secondChance": 1}, "1": {"win": 800}}})");
    tap("Play");
    tap({PickItem::ID, 0});
    run(2);
    EXPECT_TRUE(shows("SECOND"));
    waitFor("CakeWheel");
    run(0.5);
    EXPECT_TRUE(shows("SECOND\nChance"));
    tap("CakeWheel");
    waitUntilGone("CakeWheel");
    run(1);
    // The wheel gave another second chance and no coins, so the label has to vanish without a sum
    // taking its place.
    EXPECT_FALSE(shows("SECOND"));
    // The second and last pick of this script, which brings the 500 and with it the end screen.
    tap({PickItem::ID, 0});
    waitFor(BaseEndScreen::WIN_ID);
}

using PresentsLookTest = InEachShape<BonusVisit>;

TEST_P(PresentsLookTest, EveryScreenFits) {
    openGame(IVORY_VOWS, PRESENTS, GetParam());
    support::ContactSheet sheet(std::string("presents-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tap("Play");
    run(1);
    sheet.add(look(), "waiting");
    // The first two picks, coins and a factor, open no wheel, so waiting a fixed time is enough.
    for (int pick = 0; pick < 2; ++pick) {
        tap({PickItem::ID, 0});
        run(2);
    }
    sheet.add(look(), "game");
    // The other two picks each open a wheel that must be tapped and gone before the next present
    // can be opened. Only the first wheel gets a picture.
    for (int pick = 0; pick < 2; ++pick) {
        run(2);
        tap({PickItem::ID, 0});
        waitFor("CakeWheel");
        run(0.7);
        if (pick == 0) sheet.add(look(), "cake");
        tap("CakeWheel");
        waitUntilGone("CakeWheel");
    }
    run(3.5);
    sheet.add(look(), "revealed");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, PresentsLookTest, support::SHAPES, support::shapeName);

}  // namespace
