/*
 * Plays the crate game with fixed scripts: one game is lost on the second strike, another is won
 * while pictures are taken. The script's symbols are dealt in the order of the picks, whichever
 * crate is tapped.
 */
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

using CrateGameTest = BonusVisit;

TEST_F(CrateGameTest, MasksPayAndTheSecondDancerEndsIt) {
    openGame(AMBER_SAVANNA, picking("[2, -1, 1, -1, 0, 1, 0, 1, 0]"));
    tapAnywhere();
    waitFor(PickItem::ID);
    support::Ear ear(*this);
    ear.take();
    tap({PickItem::ID, 4});
    EXPECT_EQ(numberIn("TotalWin"), 0);
    run(2.7);
    // The first pick gets symbol 2 although crate 4 was tapped: 50000000 times the bet of 100, a
    // sum beyond 32 bits.
    EXPECT_EQ(numberIn("TotalWin"), 5'000'000'000);
    EXPECT_EQ(ear.take(), (support::Ear::Names{"GameBoxOpen", "GameClick", "GameWin"}));
    pickItems({0, 8});
    run(2.7);
    EXPECT_EQ(textOf("Strikes"), "1 OUT OF 2 STRIKES");
    tap({PickItem::ID, 3});
    EXPECT_FALSE(canTap({PickItem::ID, 1}));
    waitFor("GAME OVER");
    EXPECT_EQ(textOf("Strikes"), "2 OUT OF 2 STRIKES");
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_TRUE(shows("Game Over"));
}

using CrateLookTest = InEachShape<BonusVisit>;

TEST_P(CrateLookTest, EveryScreenFits) {
    openGame(AMBER_SAVANNA, picking("[0, 2, -1, 1, 0, 1, 0, 1, -1]"), GetParam());
    support::ContactSheet sheet(std::string("crates-") + GetParam().name, 2);
    shootStart(sheet);
    pickItems({0, 4});
    run(1.6);
    tap({PickItem::ID, 5});
    run(1.5);
    tap({PickItem::ID, 8});
    run(1.1);
    sheet.add(look(), "game");
    // With these, eight picks are made. Only one of the first eight symbols is -1, so the second
    // strike never comes and the game is won.
    pickItems({1, 2, 6, 7});
    run(4.4);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, CrateLookTest, support::SHAPES, support::shapeName);

}  // namespace
