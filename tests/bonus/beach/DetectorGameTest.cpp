/*
 * Plays the game in which a detector is chosen first and the drawn number then sets how many spots
 * may be dug. The script fixes that number, whichever detector is tapped. The tests also cover a
 * draw of zero and whether the crab stays on the screen.
 */
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

// Left open at the end: each test appends the number drawn and the closing brace, as in DIG +
// "6}".
const std::string DIG = R"({"payTable": {"0": 10, "1": 20, "2": 30, "3": 40, "4": 50000000}, "betAmount": 100,
    "winAmount": 5000009000, "choices": [4, 6, 8], "symbols": [0, 1, 2, 3, 4, 0, 0, 0, 0, 0, 0, 0], "choice": )";

using DetectorGameTest = BonusVisit;

TEST_F(DetectorGameTest, ThePickedDetectorShowsTheDraw) {
    openGame(CRAB_COVE, DIG + "6}");
    support::Ear ear(*this);
    tap({"Detector", 2});
    EXPECT_FALSE(canTap({"Detector", 0}));
    run(2.5);
    EXPECT_TRUE(shows("6") && shows("4") && shows("8"));
    waitFor("Picks left: 6");
    ear.take();
    tap({PickItem::ID, 7});
    run(1);
    EXPECT_EQ(textOf("TotalWin"), "Total win: 1000");
    EXPECT_EQ(textOf("Strikes"), "Picks left: 5");
    for (int spot = 0; spot < 5; ++spot) tap({PickItem::ID, spot});
    EXPECT_FALSE(canTap({PickItem::ID, 9}));
    // Six digs pay 10 + 10 + 20 + 30 + 40 + 50000000, which is 50000110, times the bet of 100.
    EXPECT_EQ(numberIn("TotalWin"), 5'000'011'000);
    waitFor(BaseEndScreen::WIN_ID);
    // The script's winAmount is 2000 less than the sum of the digs, which shows that the end
    // screen takes the server's figure and does not add up its own.
    EXPECT_EQ(numberIn(BaseEndScreen::WIN_ID), 5'000'009'000);
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

TEST_F(DetectorGameTest, AChoiceOfNoneLeadsToTheEnd) {
    openGame(CRAB_COVE, DIG + "0}");
    tap({"Detector", 0});
    waitFor(BaseEndScreen::WIN_ID);
}

using DetectorLookTest = InEachShape<BonusVisit>;

TEST_P(DetectorLookTest, EveryScreenFits) {
    openGame(CRAB_COVE, DIG + "6}", GetParam());
    support::ContactSheet sheet(std::string("detector-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tap({"Detector", 1});
    run(2.2);
    sheet.add(look(), "drawn");
    waitFor(PickItem::ID);
    // Digs at 0, 2, 4, 6 and 8, which leaves one of the six picks for after the picture.
    for (int spot = 0; spot < 5; ++spot) tap({PickItem::ID, 2 * spot});
    run(0.7);
    sheet.add(look(), "game");
    tap({PickItem::ID, 1});
    shootEnd(sheet);
}

TEST_P(DetectorLookTest, TheCrabKeepsItsClawsOnTheScreen) {
    openGame(CRAB_COVE, DIG + "4}", GetParam());
    tap({"Detector", 0});
    waitFor(PickItem::ID);
    const Rectangle screen = Rectangle{0, 0, Core::screenWidth, Core::screenHeight};
    for (int moment = 0; moment < 60; ++moment) {
        if (moment == 30) tap({PickItem::ID, 0});  // it cheers
        run(0.1);
        // The part of the crab that is on the screen equals the whole crab only if nothing sticks
        // out. This is checked every 0.1 seconds for six seconds, with a dig halfway.
        EXPECT_EQ(boundsOf("Crab").intersection(screen), boundsOf("Crab")) << moment;
    }
}

INSTANTIATE_TEST_SUITE_P(, DetectorLookTest, support::SHAPES, support::shapeName);

}  // namespace
