/*
 * Plays a game in which a dish can hold coins, extra picks or nothing. The answer's picks count
 * the extra ones too: of the six here, three come from dishes, so the counter starts at three. The
 * tests follow that counter, and check that the coins are drawn over the end card.
 */
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

std::string serving(int picks, const char* dishes) {
    return R"({"betAmount": 100, "winAmount": 3000, "picks": )" + std::to_string(picks) + R"(, "picksMade": )" +
           std::string(dishes) + "}";
}

// Coins, coins and a pick, two picks, and nothing.
const char* const DISHES =
    R"([{"win": 1000, "extraPicks": 0}, {"win": 2000, "extraPicks": 1}, {"win": 0, "extraPicks": 2},
    {"win": 0, "extraPicks": 0}, {"win": 0, "extraPicks": 0}, {"win": 0, "extraPicks": 0}, {"win": 5000, "extraPicks": 0},
    {"win": 0, "extraPicks": 2}, {"win": 400, "extraPicks": 1}])";

using DishesGameTest = BonusVisit;

TEST_F(DishesGameTest, ExtraPicksFlyToTheCounterOrCountAtTheNextPick) {
    openGame(PORCELAIN_PARLOUR, serving(6, DISHES));
    EXPECT_FALSE(canTap({PickItem::ID, 0}));
    tap("Play");
    tap({PickItem::ID, 4});
    run(2);
    EXPECT_EQ(textOf("Strikes"), "Picks: 2");
    EXPECT_EQ(numberIn("TotalWin"), 1000);
    tap({PickItem::ID, 0});
    strip("dishes-extra-pick", 4.5, 20);
    EXPECT_EQ(textOf("Strikes"), "Picks: 2");
    // This dish holds two extra picks. The counter falls from 2 to 1 while they are on their way;
    // the next tap counts them first and then itself, 1 + 2 - 1 = 2. Index 0 means another dish
    // each time.
    tap({PickItem::ID, 0});
    run(1);
    EXPECT_EQ(textOf("Strikes"), "Picks: 1");
    tap({PickItem::ID, 0});
    EXPECT_EQ(textOf("Strikes"), "Picks: 2");
    for (int dish = 0; dish < 2; ++dish) tap({PickItem::ID, 0});
    EXPECT_FALSE(canTap({PickItem::ID, 0}));
    waitFor("GAME OVER");
    EXPECT_FALSE(support::Ear::find("Atmosphere"));
}

TEST_F(DishesGameTest, ItsCoinsLeapBeforeTheEndCard) {
    openGame(PORCELAIN_PARLOUR, serving(1, DISHES));
    tap("Play");
    tap({PickItem::ID, 0});
    waitFor(BaseEndScreen::WIN_ID);
    waitFor("CoinShower");
    const support::Sight sight;
    const auto cards = sight.find("DialogBg");
    // front() below needs a card to be there.
    ASSERT_FALSE(cards.empty());
    // Both come from the same Sight, as places in two different ones could not be compared.
    EXPECT_GT(sight.find("CoinShower").front(), cards.front()) << "in the order of drawing";
}

using DishesLookTest = InEachShape<BonusVisit>;

TEST_P(DishesLookTest, EveryScreenFits) {
    openGame(PORCELAIN_PARLOUR, serving(6, DISHES), GetParam());
    support::ContactSheet sheet(std::string("dishes-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tap("Play");
    run(1);
    sheet.add(look(), "waiting");
    // With no wait between the taps, an extra pick is counted by the next tap.
    for (int dish = 0; dish < 3; ++dish) tap({PickItem::ID, 0});
    run(0.8);
    sheet.add(look(), "game");
    for (int dish = 0; dish < 3; ++dish) tap({PickItem::ID, 0});
    run(2.5);
    sheet.add(look(), "revealed");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, DishesLookTest, support::SHAPES, support::shapeName);

}  // namespace
