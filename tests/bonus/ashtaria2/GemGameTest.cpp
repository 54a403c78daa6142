/*
 * Plays the gem game to both of its ends, twice within one visit. Symbols are dealt in the order
 * of the picks: five prizes win, and the first -1 ends the game.
 */
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

using GemGameTest = BonusVisit;

TEST_F(GemGameTest, AllFiveWinAndTheFirstThatWakesTheDragonEndsIt) {
    openGame(DRAGONS_HOARD, picking("[0, 1, 2, 0, 1, -1]"));
    tapAnywhere();
    waitFor(PickItem::ID);
    pickItems({4, 0, 2, 1});
    // The four picks get 0, 1, 2 and 0, so 10 + 20 + 50000000 + 10 times the bet of 100.
    EXPECT_EQ(numberIn("TotalWin"), 5'000'004'000);
    tap({PickItem::ID, 3});
    waitFor("Well Done!");
    EXPECT_FALSE(support::Ear::find("GameLoop"));
    tap(BaseEndScreen::SKIP_ID);
    waitUntilGone("BonusGame");
    comeToRest();

    // The script is replaced while the machine stays open, so the second game also shows that
    // nothing is left over from the first.
    setScript(picking("[0, -1, 1, 1, 1, 1]"));
    winBonus();
    tap("BonusCard");
    waitFor(PickItem::ID);
    tap({PickItem::ID, 0});
    tap({PickItem::ID, 1});
    EXPECT_FALSE(canTap({PickItem::ID, 2}));
    strip("gems-caught", 3, 15);
    EXPECT_EQ(numberIn("TotalWin"), 1000);
    waitFor("Game Over!");
}

using GemLookTest = InEachShape<BonusVisit>;

TEST_P(GemLookTest, EveryScreenFits) {
    openGame(DRAGONS_HOARD, picking("[0, 1, 2, 1, 0, -1]"), GetParam());
    support::ContactSheet sheet(std::string("gems-") + GetParam().name, 2);
    shootStart(sheet);
    run(1);
    sheet.add(look(), "waiting");
    pickItems({0, 3, 4});
    run(1.1);
    sheet.add(look(), "game");
    pickItems({1, 2});
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, GemLookTest, support::SHAPES, support::shapeName);

}  // namespace
