/*
 * Plays a pick game from a scripted answer. Whichever egg is tapped, the next symbol of the script
 * comes out, and the third of a kind ends the picking. The tests follow a win by its sounds, feed
 * in a faulty script and take pictures in several shapes.
 */
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

const char* const EGG_PAYS = R"({"0": 10, "1": 20, "2": 30, "3": 40, "4": 50000000})";

using EggGameTest = BonusVisit;

TEST_F(EggGameTest, TheThirdOfAKindWinsAndTheRestHatch) {
    openGame(VOLCANO_VALLEY, picking("[2, 0, 2, 1, 2, 0, 1, 3, 4, 0, 1, 3, 4, 3, 4]", EGG_PAYS));
    tap("START");
    support::Ear ear(*this);
    run(0.5);
    ear.take();
    // These draw 2, 0, 2 and 1, so the tap on 10 draws the third 2.
    pickItems({14, 3, 7, 0});
    EXPECT_FALSE(shows("Win!"));
    EXPECT_EQ(ear.take(), support::Ear::Names(4, "GameOpen"));
    tap({PickItem::ID, 10});
    EXPECT_EQ(ear.take(), support::Ear::Names{"GameWin"});
    EXPECT_FALSE(canTap({PickItem::ID, 1}));
    run(8.5);
    EXPECT_FALSE(shows(BaseEndScreen::WIN_ID));
    run(1);
    EXPECT_EQ(numberIn(BaseEndScreen::WIN_ID), 3000);
}

TEST_F(EggGameTest, AFaultyScriptLeadsToTheEnd) {
    openGame(VOLCANO_VALLEY, picking("[7, 1, -1]", EGG_PAYS));
    tap("START");
    tap({PickItem::ID, 0});
    waitFor(BaseEndScreen::WIN_ID);
}

using EggLookTest = InEachShape<BonusVisit>;

TEST_P(EggLookTest, EveryScreenFits) {
    openGame(VOLCANO_VALLEY, picking("[0, 1, 2, 3, 4, 4, 2, 0, 4, 3, 2, 0, 1, 3, 1]", EGG_PAYS), GetParam());
    support::ContactSheet sheet(std::string("eggs-") + GetParam().name, 2);
    shootStart(sheet);
    // Eight picks draw no symbol more than twice; the ninth draws the third 4.
    pickItems({0, 2, 5, 7, 9, 10, 12, 14});
    run(0.6);
    sheet.add(look(), "game");
    tap({PickItem::ID, 3});
    run(2.2);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, EggLookTest, support::SHAPES, support::shapeName);

}  // namespace
