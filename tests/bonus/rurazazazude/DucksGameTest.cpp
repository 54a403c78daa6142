/*
 * Plays three races with five, three and two ducks, one for each amount in the stage's winAmounts.
 * The place counts from 1: second, first and second earn 50, 160 and 100, which times 100 makes
 * the winAmount of 31000. A tap on a lane picks a duck, and a later tap leads on from the finished
 * race.
 */
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

// The duck comes in second, then first, and is last in the final.
const char* const RACES = R"({"betAmount": 100, "winAmount": 31000, "stages": [
    {"place": 2, "winAmounts": [80, 50, 30, 20, 10]}, {"place": 1, "winAmounts": [160, 100, 60]},
    {"place": 2, "winAmounts": [200, 100]}]})";

using DucksGameTest = BonusVisit;

TEST_F(DucksGameTest, TheBestMeetAgainUntilTheFinal) {
    openGame(DUCKLING_DECK, RACES);
    tap("Play");
    waitFor("RACE 1: Pick a Duck");
    const auto laneAt = [](double row) { return Point{Core::screenWidth / 2, Core::screenHeight / 2 + 100 * row}; };
    tapAt(laneAt(0));
    strip("ducks-race", 11.5, 20);
    waitFor("RACE 2: Pick a Duck");
    EXPECT_EQ(support::Sight().find("DuckLane").size(), 3u);
    tapAt(laneAt(0));  // it has qualified
    waitFor("WINNER");
    waitFor("FINAL RACE: Pick a Duck");
    EXPECT_EQ(support::Sight().find("DuckLane").size(), 2u);
    tapAt(laneAt(0));
    waitFor("CONGRATULATIONS");
    EXPECT_FALSE(support::Ear::find("BackgroundRacing"));
}

TEST_F(DucksGameTest, ADoubleClickNeitherPicksADuckNorLeavesTheEndScreen) {
    openGame(DUCKLING_DECK, RACES);
    // One spot serves for the whole test. The first click of a pair leads on to the next screen,
    // and the second, 0.15 seconds later, lands on a lane or button there and must do nothing. The
    // heading is therefore still shown a second later.
    const Point place{Core::screenWidth / 2 + 85, Core::screenHeight / 2 + 105};  // a lane, and the last button
    const auto clickTwice = [&] {
        tapAt(place);
        run(0.15);
        tapAt(place);
        run(1);
    };
    clickTwice();
    for (const char* heading : {"RACE 1: Pick a Duck", "RACE 2: Pick a Duck", "FINAL RACE: Pick a Duck"}) {
        EXPECT_TRUE(shows(heading));
        tapAt(place);
        waitFor("WINNER");
        run(2.2);  // the others arrive
        clickTwice();
    }
    EXPECT_TRUE(shows("CONGRATULATIONS"));
    tapAt(place);
    waitUntilGone("BonusGame");
}

TEST_F(DucksGameTest, TheCallToTheStartHidesNoWish) {
    language = "fr_FR";
    openGame(DUCKLING_DECK, RACES);
    tap("Play");
    tap({"DuckLane", 1});
    waitFor("READY");
    // The bounds of a text include its glow, so an overlap of up to this width hides no letter.
    constexpr double GLOW = 20;  // around the letters
    EXPECT_LE(boundsOf("READY").right(), boundsOf("GOOD LUCK").x + GLOW);
}

using DucksLookTest = InEachShape<BonusVisit>;

TEST_P(DucksLookTest, EveryScreenFits) {
    openGame(DUCKLING_DECK, RACES, GetParam());
    support::ContactSheet sheet(std::string("ducks-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tap("Play");
    run(1);
    sheet.add(look(), "waiting");
    tapAt({Core::screenWidth / 2, Core::screenHeight / 2 + 20});
    run(1.2);
    sheet.add(look(), "steady");
    run(4);
    sheet.add(look(), "race");
    run(5);
    sheet.add(look(), "arrived");
    // The same spot picks the ducks and leads on between the races. The limit of 400 taps ends the
    // loop if the end screen does not come.
    for (int taps = 0; taps < 400 && !shows(BaseEndScreen::WIN_ID); ++taps) {
        tapAt({Core::screenWidth / 2, Core::screenHeight / 2 + 20});
        run(0.1);
    }
    run(1);
    sheet.add(look(), "end");
}

INSTANTIATE_TEST_SUITE_P(, DucksLookTest, support::SHAPES, support::shapeName);

}  // namespace
