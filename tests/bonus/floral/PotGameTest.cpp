/*
 * Plays a pick game in which a pot is tended for some seconds before its result counts. Picking
 * does not wait for that, so several pots can be under way while the total and the strikes still
 * show the old state. The second -1 ends the game.
 */
#include "base/Gate.h"
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

const char* const POT_PAYS = R"({"0": 2.7, "1": 10, "2": 50000000})";

using PotGameTest = BonusVisit;

TEST_F(PotGameTest, APotIsTendedAndOnlyThenCounts) {
    openGame(FLORAL, picking("[0, -1, 2, -1, 1, 1, 1, 1, 1]", POT_PAYS));
    tap("Play");
    support::Ear ear(*this);
    ear.take();
    pickItems({5});
    strip("pots-tending", 5.2, 20);
    EXPECT_EQ(numberIn("TotalWin"), 0);
    run(0.5);
    // The pay of 2.7 gives 200 and not 270: its fraction is gone before the multiplication by 100.
    EXPECT_EQ(numberIn("TotalWin"), 200);
    auto heard = ear.take();
    std::erase(heard, "GameLoop");
    EXPECT_EQ(heard, (support::Ear::Names{"Dig", "Fertilise", "Water", "Spray", "GoodPick"}));

    pickItems({0, 1, 2});
    EXPECT_FALSE(canTap({PickItem::ID, 3}));
    // Both strikes are drawn and picking is closed, but the counter follows only after the
    // tending.
    EXPECT_EQ(textOf("Strikes"), "0 out of 2 strikes");
    waitFor("Game Over!");
    run(2);
    shoot("pots-lost");
    EXPECT_EQ(textOf("Strikes"), "2 out of 2 strikes");
    EXPECT_EQ(numberIn("TotalWin"), 5'000'000'200);
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

TEST_F(PotGameTest, ItShrinksWithItsWindow) {
    openGame(FLORAL, picking("[1]", POT_PAYS));
    tap("Play");
    // The size changes after Play, so a game under way has to take it.
    base::Gate::enter([this] { stage->resize(640, 480); });
    run(0.1);
    shoot("pots-resized");
}

using PotGameLookTest = InEachShape<BonusVisit>;

TEST_P(PotGameLookTest, EveryScreenFits) {
    openGame(FLORAL, picking("[0, 1, -1, 1, 0, 1, 1, 0, -1]", POT_PAYS), GetParam());
    support::ContactSheet sheet(std::string("pots-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tap("Play");
    // Seven good pots and one strike win; the second -1 is the ninth entry and stays undrawn.
    for (int pot = 0; pot < 8; ++pot) {
        tap({PickItem::ID, pot});
        run(0.5);
    }
    sheet.add(look(), "game");
    waitFor("Well Done!");
    run(1);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, PotGameLookTest, support::SHAPES, support::shapeName);

}  // namespace
