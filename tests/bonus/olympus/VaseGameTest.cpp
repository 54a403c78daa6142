/*
 * Plays a pick game with two lives, started by a tap anywhere. Good picks raise the total, while a
 * -1 raises the strikes once its scene has gone on for a while. One list of sounds covers a good
 * and a bad pick, in the order they were heard.
 */
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

using VaseGameTest = BonusVisit;

TEST_F(VaseGameTest, ZeusStrikesTheCyclopesAndTheSecondEndsIt) {
    openGame(MARBLE_THUNDER, picking("[2, -1, -1, 0, 1, 0, 1, 0, 1]"));
    tapAnywhere();
    waitFor(PickItem::ID);
    support::Ear ear(*this);
    run(0.5);
    ear.take();
    tap({PickItem::ID, 7});
    run(3);
    EXPECT_EQ(textOf("TotalWin"), "Total win: 5,000,000,000");
    tap({PickItem::ID, 8});
    // The tap has drawn the -1, but the strike is not shown until later.
    EXPECT_EQ(textOf("Strikes"), "0 out of 2 strikes");
    run(3);
    EXPECT_EQ(textOf("Strikes"), "1 out of 2 strikes");
    auto heard = ear.take();
    std::erase(heard, "GameLoop");
    EXPECT_EQ(heard, (support::Ear::Names{"GoodPick", "BadPick", "ZeusBadPick", "CyclopsDeath", "CyclopsDeathEnd"}));
    tap({PickItem::ID, 0});
    EXPECT_FALSE(canTap({PickItem::ID, 1}));
    waitFor("GAME OVER");
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

using VaseLookTest = InEachShape<BonusVisit>;

TEST_P(VaseLookTest, EveryScreenFits) {
    openGame(MARBLE_THUNDER, picking("[0, -1, 1, 2, 0, 1, 0, 1, -1]"), GetParam());
    support::ContactSheet sheet(std::string("vases-") + GetParam().name, 2);
    shootStart(sheet);
    tap({PickItem::ID, 5});
    run(2);
    tap({PickItem::ID, 8});
    run(0.4);
    tap({PickItem::ID, 6});
    run(0.7);
    sheet.add(look(), "game");
    // These bring the good picks to seven, with one strike; the second -1 is the last entry and
    // stays undrawn.
    pickItems({0, 1, 2, 3, 4});
    waitFor("WELL DONE");
    run(0.4);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, VaseLookTest, support::SHAPES, support::shapeName);

}  // namespace
