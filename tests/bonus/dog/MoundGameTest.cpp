/*
 * Checks a pick game that is won by the third symbol of a kind. Symbols come out in the order of
 * the script, not by the place tapped. One helper plays five picks to the end and is run with two
 * scripts, which differ in the winning symbol and so in the tune expected.
 */
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

const char* const MOUND_PAYS = R"({"0": 10, "1": 20, "2": 30, "3": 40, "4": 50000000})";

class MoundGameTest : public BonusVisit {
protected:
    void expectTune(const char* tune, const char* symbols) {
        openGame(PUPPY_PATCH, picking(symbols, MOUND_PAYS));
        tap("PLAY");
        pickItems({11, 3, 7, 0});
        EXPECT_TRUE(canTap({PickItem::ID, 1}));
        tap({PickItem::ID, 1});
        EXPECT_FALSE(canTap({PickItem::ID, 2}));
        run(2.1);
        EXPECT_TRUE(shows("WIN!"));
        waitFor(BaseEndScreen::WIN_ID);
        // The same 3000 is expected for a third 4, which pays 50000000, and for a third 2, which
        // pays 30, so this figure is not the symbol's pay.
        EXPECT_EQ(numberIn(BaseEndScreen::WIN_ID), 3000);
        EXPECT_TRUE(support::Ear::find(tune));
        EXPECT_FALSE(support::Ear::find("GameLoopS"));
    }
};

TEST_F(MoundGameTest, TheThirdOfTheBestKindWinsWithATuneOfItsOwn) {
    expectTune("EndScreenWinS", "[4, 0, 4, 1, 4, 0, 1, 2, 3, 2, 3, 1]");
}

TEST_F(MoundGameTest, TheThirdOfAnyOtherKindWinsToo) {
    expectTune("EndScreenLoseS", "[2, 0, 2, 1, 2, 0, 1, 4, 3, 4, 3, 1]");
}

TEST_F(MoundGameTest, AFaultyScriptLeadsToTheEnd) {
    openGame(PUPPY_PATCH, picking("[5, 1, -1]", MOUND_PAYS));
    tap("PLAY");
    tap({PickItem::ID, 0});
    waitFor(BaseEndScreen::WIN_ID);
}

using MoundLookTest = InEachShape<BonusVisit>;

TEST_P(MoundLookTest, EveryScreenFits) {
    openGame(PUPPY_PATCH, picking("[0, 1, 2, 3, 4, 4, 2, 0, 4, 3, 1, 0]", MOUND_PAYS), GetParam());
    support::ContactSheet sheet(std::string("mounds-") + GetParam().name, 2);
    shootStart(sheet);
    // Draws 0, 1, 2, 3, 4, 4, 2; the two taps below add 0 and the third 4.
    pickItems({0, 2, 5, 7, 9, 10, 11});
    run(1.8);
    sheet.add(look(), "game");
    tap({PickItem::ID, 3});
    tap({PickItem::ID, 4});
    run(4);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, MoundLookTest, support::SHAPES, support::shapeName);

}  // namespace
