/*
 * Plays a pick game in which a symbol with a pay adds to the total and -1 costs a life. The third
 * -1 ends it. Sounds are taken after a good pick and after a bad one, so that each list holds one
 * pick's sounds.
 */
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

const char* const STATUE_PAYS = R"({"0": 10, "1": 20, "6": 50000000})";

using StatueGameTest = BonusVisit;

TEST_F(StatueGameTest, AGhostLeavesAJewelAndACatTakesALife) {
    openGame(LAPIS_TOMB, picking("[6, -1, -1, -1, 0, 1, 0, 1, 0, 1, 0]", STATUE_PAYS));
    tap("START!");
    support::Ear ear(*this);
    run(0.5);
    ear.take();
    tap({PickItem::ID, 4});
    run(5);
    auto heard = ear.take();
    // The music is left out, as the comparison is about the sounds of the pick.
    std::erase(heard, "GameLoop");
    EXPECT_EQ(heard, (support::Ear::Names{"VaseRocking", "VaseOpenGood", "JewelLand"}));
    // 50000000 times 100, a total that does not fit into 32 bits.
    EXPECT_EQ(textOf("TotalWin"), "Total win: 5,000,000,000");
    tap({PickItem::ID, 0});
    run(3);
    heard = ear.take();
    std::erase(heard, "GameLoop");
    EXPECT_EQ(heard, (support::Ear::Names{"VaseRocking", "VaseOpenBad", "CatEmerge"}));
    pickItems({1, 2});
    EXPECT_FALSE(canTap({PickItem::ID, 3}));
    waitFor("Game Over!");
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

using StatueLookTest = InEachShape<BonusVisit>;

TEST_P(StatueLookTest, EveryScreenFits) {
    openGame(LAPIS_TOMB, picking("[0, 1, -1, 6, 0, 1, -1, 0, 1, 0, -1]", STATUE_PAYS), GetParam());
    support::ContactSheet sheet(std::string("statues-") + GetParam().name, 2);
    shootStart(sheet);
    pickItems({0, 2, 9});
    run(2.4);
    tap({PickItem::ID, 8});
    run(1.3);
    sheet.add(look(), "game");
    // With these, ten picks are made: eight good ones and two of the three -1.
    pickItems({1, 3, 4, 5, 6, 7});
    run(5);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, StatueLookTest, support::SHAPES, support::shapeName);

}  // namespace
