/*
 * Plays the merchant game, whose script holds one list of symbols for each merchant. The pick gets
 * the first symbol of its list wherever the player taps: a prize leads on to the next merchant,
 * and -1 ends the game.
 */
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

using MerchantGameTest = BonusVisit;

TEST_F(MerchantGameTest, APrizeLeadsToTheNextMerchantAndASkullEndsIt) {
    openGame(LANTERN_BAZAAR, picking("[[2, 0, -1, 1, 0], [1, 0, 1, 0, -1], [-1, 0, 1, 0, 1], [0], [0]]"));
    tapAnywhere();
    waitFor(PickItem::ID);
    support::Ear ear(*this);
    run(0.5);
    // Empties the ear of the sounds of the opening, so that the next take holds only what the tap
    // caused.
    ear.take();
    tap({PickItem::ID, 3});
    EXPECT_EQ(ear.take(), support::Ear::Names{"GameWin"});
    EXPECT_EQ(numberIn("TotalWin"), 5'000'000'000);
    EXPECT_FALSE(canTap({PickItem::ID, 0}));
    run(5);
    tap({PickItem::ID, 0});
    // The second list begins with 1, which pays 20 times 100 on top of the 5'000'000'000.
    EXPECT_EQ(numberIn("TotalWin"), 5'000'002'000);
    run(5);
    ear.take();
    tap({PickItem::ID, 4});
    EXPECT_EQ(ear.take(), support::Ear::Names{"GameLose"});
    waitFor("Game Over!");
}

TEST_F(MerchantGameTest, AShortScriptLeadsToTheEnd) {
    openGame(LANTERN_BAZAAR, picking("[[1, 0]]"));
    tapAnywhere();
    waitFor(PickItem::ID);
    tap({PickItem::ID, 2});
    waitFor(BaseEndScreen::WIN_ID);
}

using MerchantLookTest = InEachShape<BonusVisit>;

TEST_P(MerchantLookTest, EveryScreenFits) {
    openGame(LANTERN_BAZAAR,
             picking("[[0, 1, -1, 2, 0], [1, -1, 0, 2, 1], [2, 0, -1, 1, 0], [0, 1, -1, 0, 1], [1, 0, 2, -1, 0]]"),
             GetParam());
    support::ContactSheet sheet(std::string("merchants-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tapAnywhere();
    for (int page = 0; page < 5; ++page) {
        waitFor(PickItem::ID);
        // The lists begin with 0, 1, 2, 0 and 1, so all five merchants pay and the game ends as
        // won. A different place is tapped on each page.
        tap({PickItem::ID, page});
        run(3);
        sheet.add(look(), "merchant " + std::to_string(page + 1));
        run(2);
    }
    waitFor(BaseEndScreen::WIN_ID);
    // InEachShape sets French for the width of the tablet, so the praise depends on the shape.
    EXPECT_TRUE(shows(GetParam().width == support::TABLET.width ? "Bravo !" : "Well Done!"));
    run(1);
    sheet.add(look(), "end");
}

INSTANTIATE_TEST_SUITE_P(, MerchantLookTest, support::SHAPES, support::shapeName);

}  // namespace
