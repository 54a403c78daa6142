/*
 * Plays a pick game with one life: good picks add to the total, and the first -1 ends the picking.
 * A tap anywhere starts it, so the tests wait for the items before they pick.
 */
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

using SheepGameTest = BonusVisit;

TEST_F(SheepGameTest, ShornSheepPayAndTheWolfEndsIt) {
    openGame(HARVEST_HILL, picking("[2, 1, -1, 0, 1, 0, 1, 0, 1]"));
    tapAnywhere();
    waitFor(PickItem::ID);
    tap({PickItem::ID, 8});
    run(1.7);
    EXPECT_EQ(textOf("TotalWin"), "Total win: 5000000000");
    tap({PickItem::ID, 3});
    tap({PickItem::ID, 4});
    EXPECT_FALSE(canTap({PickItem::ID, 7}));
    run(2);
    // The 1 drawn second adds 2000; the -1 after it adds nothing.
    EXPECT_EQ(numberIn("TotalWin"), 5'000'002'000);
    waitFor("GAME OVER");
    waitFor("Too bad!");
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

using SheepLookTest = InEachShape<BonusVisit>;

TEST_P(SheepLookTest, EveryScreenFits) {
    openGame(HARVEST_HILL, picking("[0, 1, 2, 0, 1, 0, 1, 0, -1]"), GetParam());
    support::ContactSheet sheet(std::string("sheep-") + GetParam().name, 2);
    shootStart(sheet);
    pickItems({0, 3, 6});
    run(1.8);
    tap({PickItem::ID, 7});
    run(0.6);
    sheet.add(look(), "game");
    // Eight good picks are then made, and the -1 stays undrawn.
    pickItems({1, 2, 4, 5});
    run(5.2);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, SheepLookTest, support::SHAPES, support::shapeName);

}  // namespace
