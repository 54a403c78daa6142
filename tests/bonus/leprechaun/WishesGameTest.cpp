/*
 * Plays a game of three reels that are started by a swipe, one after the other from left to right.
 * The outcome is fixed by the server's answer: prizeStops points into each prizeList, here at 40,
 * 3 and 27, and prizeWins holds 300 times these, 21000 together. A second test goes through a real
 * bonus win and compares the player's coins on the server.
 */
#include "bonus/BonusVisit.h"
#include "bonus/leprechaun/BonusLeprechaun.h"
#include "debug/Console.h"
#include "support/Ear.h"

namespace {

// Each reel stops where the server says; the first on its top prize.
const char* const WISHES =
    R"({"betAmount": 10, "winAmount": 21000, "prizeStops": [0, 3, 3], "prizeWins": [12000, 900, 8100],
    "prizeList": [[40, 2, 3, 5, 2, 8, 12, 3, 2, 20], [40, 2, 5, 3, 2, 8, 12, 3, 2, 20], [50, 2, 3, 27, 2]]})";

class WishesGameTest : public BonusVisit {
protected:
    // From left to right.
    static Point middleOf(std::size_t reel) {
        // Looks at the screen anew on each call. The reels are sorted by x, so that an index means
        // a place on the screen, and at() throws if there are too few.
        const support::Sight sight;
        std::vector<Point> middles;
        for (const auto* each : sight.find("WishReel")) middles.push_back(each->middle());
        std::ranges::sort(middles, {}, &Point::x);
        return middles.at(reel);
    }
    void swipe(std::size_t reel) { dragAt(middleOf(reel), {0, 90}, 0.2); }
};

TEST_F(WishesGameTest, AReelRunsWhenItIsSwipedAndInItsTurn) {
    openGame(EMERALD_GLEN, WISHES);
    tap("Play");
    run(2);
    tapAt(middleOf(0));
    swipe(1);
    run(1);
    EXPECT_EQ(numberIn("TotalWin"), 0) << "a tap is no swipe, and the second reel must wait";
    swipe(0);
    strip("wishes-spin", 4.5, 20);
    EXPECT_EQ(numberIn("TotalWin"), 12000);
    // Its turn has come, as the first reel has stopped; the same swipe did nothing before. It adds
    // 900 to the 12000.
    swipe(1);
    run(4);
    EXPECT_EQ(numberIn("TotalWin"), 12900);
    swipe(2);
    run(4);
    EXPECT_EQ(numberIn("TotalWin"), 21000);
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

TEST_F(WishesGameTest, TheStaffsDemonstrationPaysWhatTheServerHasStored) {
    unlock(EMERALD_GLEN);
    open(support::TELEVISION, EMERALD_GLEN);
    debug::Console::set(bonus::leprechaun::BonusLeprechaun::MAX_WIN_REGISTER, true);
    const std::int64_t win = winBonus();
    // Read after the bonus is won and before it is played, so that the difference at the end is
    // the bonus alone. The end screen's own figure is checked apart from it.
    const std::int64_t before = server.player().coins;
    tap("Play");
    for (const std::size_t reel : {0, 1, 2}) {
        swipe(reel);
        run(3.5);
    }
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_EQ(numberIn(BaseEndScreen::WIN_ID), 12'600'000);
    EXPECT_EQ(server.player().coins, before + win);
    tap(BaseEndScreen::SKIP_ID);
    comeToRest();
    expectBalancedBooks();
}

using WishesLookTest = InEachShape<WishesGameTest>;

TEST_P(WishesLookTest, EveryScreenFits) {
    openGame(EMERALD_GLEN, WISHES, GetParam());
    support::ContactSheet sheet(std::string("wishes-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tap("Play");
    run(3.5);
    sheet.add(look(), "waiting");
    for (std::size_t reel = 0; reel < 3; ++reel) {
        swipe(reel);
        run(3.4);
        if (reel != 1) sheet.add(look(), reel == 0 ? "first" : "last");
    }
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, WishesLookTest, support::SHAPES, support::shapeName);

}  // namespace
