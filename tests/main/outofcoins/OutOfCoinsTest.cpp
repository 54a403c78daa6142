// A player who can't pay his bet is led to coins, and one who has lost is offered them back.
#include <gmock/gmock.h>

#include "main/genericassets/views/GenericDialog.h"
#include "main/nonpayerspecial/NPSDialog.h"
#include "main/quests/enums/QuestTypesEnum.h"
#include "main/quests/models/QuestsModel.h"
#include "main/recoupyourlosses/RYLDialog.h"
#include "main/recoupyourlosses/RYLModel.h"
#include "main/shop/views/ShopDialog.h"
#include "main/ui/panels/machine/MachinePanel.h"
#include "server/features/Recoup.h"
#include "support/Ear.h"
#include "support/MachineVisit.h"
#include "support/StoreSheet.h"

namespace {

using client::genericassets::views::GenericDialog;
using client::quests::enums::QuestTypesEnum;
using client::quests::models::QuestsModel;
using client::shop::views::ShopDialog;
using support::Shape;

// A loss is matched against the `ryl` threshold of the price points, and the closest fitting one
// gives the product. An empty string stands for no price point found.
TEST(RYLModelTest, TheLossChoosesThePrice) {
    const auto price = [](double threshold, const char* sku) {
        return Value::object({{"ryl", threshold}, {"sku", sku}});
    };
    RYLModel model;
    const auto skuFor = [&](double loss) {
        const CoinPricePoint found = model.getRYLPricePoint(loss);
        return found ? found->sku : "";
    };
    // Before the first reset() the model holds no price points, so even a loss of 1000 finds
    // nothing.
    EXPECT_EQ(skuFor(1000), "");
    const Value noThreshold = Value::object({{"sku", "other"}});
    // The points come out of order on purpose: the model must not rely on the order in which they
    // are listed. The entry without a `ryl` is no offer of this kind and must be left out.
    model.reset(Value::object({{"ryl_price_points", Value::list({price(1000, "high"), price(100, "low"), noThreshold,
                                                                 price(500, "middle")})}}));
    // Both sides of the limits are tried. 100 and 500 already reach their own points, but the
    // highest has to be exceeded: exactly 1000 still gives "middle" and 1001 gives "high". NaN
    // compares false with every number, so it must end up with no price, not with the last one.
    for (const auto& [loss, sku] : {std::pair{99.0, ""},
                                    {100, "low"},
                                    {499, "low"},
                                    {500, "middle"},
                                    {1000, "middle"},
                                    {1001, "high"},
                                    {std::nan(""), ""}}) {
        EXPECT_EQ(skuFor(loss), sku) << loss;
    }
    EXPECT_TRUE(model.containsSKUID("high"));
    EXPECT_FALSE(model.containsSKUID("other"));
    // A lone price point is taken whatever its threshold: a loss of 0 finds it although it asks
    // for 100.
    model.reset(Value::object({{"ryl_price_points", Value::list({price(100, "only")})}}));
    EXPECT_EQ(skuFor(0), "only");
}

// Brings a player to the point where he can't pay for the next spin, with game and server agreeing
// on his coins and the server knowing of an earlier loss.
struct PoorVisit : support::MachineVisit {
    // The loss the server has on record before the last spin. That spin adds its bet, so a bet of
    // 500 would make 60,500 in all.
    static constexpr std::int64_t LOST_BEFORE = 60'000;

    PoorVisit() { server.setSurprises({server::Surprise::BARGAINS}); }

    // On another day, when he knows the game.
    void openLater(const Shape& shape) {
        launch(shape);
        comeBack();
        // The day has to pass between two returns, as the special offer is shown by itself just
        // once a day. It is closed here, so that its next showing is the one the test asks for.
        server.passTime(std::chrono::hours(24));
        comeBack();
        waitForDialog<NPSDialog>();  // once a day it comes by itself
        tap("*NPSDialog-CLOSE");
        waitForNoDialog();
        enter();
    }

    // He loses his last coins but `left`, after many more.
    void goBroke(std::int64_t bet, std::int64_t left = 0) {
        machine().setTotalBet(bet);
        // Game and server keep separate counts. Both get the bet plus what is to be left, or the
        // books would not balance after the spin.
        Core::userData->getPlayerData().getCoins()->set(static_cast<double>(bet + left));
        server.changePlayer([bet, left](server::Player& player) {
            player.coins = bet + left;
            player.record<server::features::Loss>().coins = LOST_BEFORE;
        });
        play(LOSS);
        // A failed ASSERT leaves just this method, and the calling test goes on.
        ASSERT_EQ(coins(), left);
    }
    void goBroke() { goBroke(machine().getTotalBetOptions().front()); }
    void buy(const std::string& button) {
        tap(button);
        support::StoreSheet::answer(*this, true);
    }
};

class OutOfCoinsLooksTest : public testing::TestWithParam<Shape>, public PoorVisit {
protected:
    OutOfCoinsLooksTest() {
        // The tablet runs in French, so that the pictures also cover the other language.
        if (GetParam().width == support::TABLET.width) language = "fr_FR";
    }
    std::string nameOf(const std::string& scene) const { return "broke-" + std::string(GetParam().name) + "-" + scene; }
};

INSTANTIATE_TEST_SUITE_P(Shapes, OutOfCoinsLooksTest, support::SHAPES, support::shapeName);

// The offers come in a fixed order: recoup, special, then refill. A second try skips the recoup
// and ends in the shop, and the third ends with a purchase.
TEST_P(OutOfCoinsLooksTest, HeIsLedThroughTheOffersToTheShop) {
    openLater(GetParam());
    tapShade();
    run(1);
    goBroke();
    tap("SPIN");
    tapReels();  // starts no second flow
    waitForDialog<RYLDialog>();
    run(0.5);
    shoot(nameOf("recoup"));
    tap("*RYLDialog-CLOSE");
    waitForDialog<NPSDialog>();
    run(0.5);
    shoot(nameOf("special"));
    tap("*NPSDialog-CLOSE");
    waitForDialog<GenericDialog>();
    // The grouping of the digits follows the language: a comma in English, a space in French.
    EXPECT_EQ(textOf("TEXT_AMOUNT"), language.empty() ? "200,000" : "200 000");
    run(0.5);
    shoot(nameOf("refill"));
    tap("CLOSE");
    waitForNoDialog();

    tap("SPIN");
    waitForDialog<NPSDialog>();  // the first comes once a visit, and the last has to be loaded anew
    tap("*NPSDialog-CLOSE");
    waitForDialog<ShopDialog>();
    tap("*ShopDialog-CLOSE");
    waitForNoDialog();

    tap("SPIN");
    waitForDialog<NPSDialog>();
    buy("ButtonIDs_NPS_PURCHASE_BUTTON");
    waitForNoDialog();
    run(5);
    // He had 0 coins and could not spin since, so whatever he has now comes from the purchase.
    EXPECT_GE(coins(), 400'000);
    expectBalancedBooks();
}

struct OutOfCoinsTest : testing::Test, PoorVisit {};

TEST_F(OutOfCoinsTest, HeBuysBackWhatHeHasLostAndPlaysOn) {
    open();
    tapShade();
    run(1);
    goBroke();
    // Taken before the purchase, while the bet is still the one he lost.
    const std::int64_t lost = LOST_BEFORE + machine().getCurrentTotalBet();
    tap("SPIN");
    waitForDialog<RYLDialog>();
    buy("RYLDialog_buy");
    waitForNoDialog();
    run(5);
    // He starts from 0, so the sum must be exactly the loss, neither the bare purchase price nor
    // the loss booked twice.
    EXPECT_EQ(coins(), lost);
    EXPECT_TRUE(Core::injector->getInstance<RYLModel>().blockShowAdsOnReturnToLobby);
    expectBalancedBooks();
    // One more spin shows that the server also lets him play with the coins he bought.
    play(LOSS);
    expectBalancedBooks();
}

TEST_F(OutOfCoinsTest, OneCoinLessThanHisBetIsTooFew) {
    open();
    tapShade();
    run(1);
    const std::int64_t bet = machine().getTotalBetOptions().at(2);
    // He starts with twice the bet less one. With a bet of 1,000 that is 1,999, and the lost spin
    // leaves 999, one short of the next.
    goBroke(bet, bet - 1);
    // The ear has to listen before the tap, as the sound comes at once.
    support::Ear ear(*this);
    tap("SPIN");
    EXPECT_THAT(ear.take(), testing::Contains("LobbyMachineLockedS"));
    waitForDialog<RYLDialog>();
    tap("*RYLDialog-CLOSE");
    waitForDialog<GenericDialog>();
}

TEST_F(OutOfCoinsTest, OnTheWayHomeHeIsAskedOnce) {
    for (const bool buys : {false, true}) {
        // Both rounds share one server, and the first leaves him with nothing there. He needs
        // coins again before the game is opened.
        server.changePlayer([](server::Player& player) { player.coins = 50'000; });
        open();
        tapShade();
        run(1);
        goBroke();
        tap("HomeButton");
        waitForDialog<RYLDialog>();
        buys ? buy("RYLDialog_buy") : tap("*RYLDialog-CLOSE");
        waitForNoDialog();
        run(5);
        // Whoever declines is taken to the lobby without a second tap, while a buyer stays at the
        // machine and has to tap the button again.
        EXPECT_EQ(Core::app->isMachineOpen(), buys) << "who has bought wants to play";
        expectBalancedBooks();
        if (buys) tap("HomeButton");
        waitUntil([] { return !Core::app->isMachineOpen(); }, "the lobby");
        // The visit is closed so that the next round can open a new one with the same player.
        end();
    }
}

TEST_F(OutOfCoinsTest, InABonusGameTheBackKeyDoesNothingAndAtAMachineItLeadsStraightHome) {
    open();
    tapShade();
    run(1);
    // The loss is written straight into the game's data. Without it there would be nothing to
    // recoup, and the missing dialog would prove nothing.
    Core::userData->getPlayerData().rylc = LOST_BEFORE;
    spin(BONUS_GAME);
    waitUntil([] { return Gui::machine->awaitsBonus(); }, "the reply");
    // From the reply until the bonus game appears, the home button is tried whenever it can be
    // tapped, to catch a dialog that slips in between.
    while (!Gui::bonus) {
        if (canTap("HomeButton")) tap("HomeButton");
        run(0.2);
        ASSERT_FALSE(dialog<RYLDialog>()) << "before his game";
    }
    back();
    run(1);
    EXPECT_FALSE(dialog());
    comeToRest();
    expectBalancedBooks();

    // With the bonus game over, the same key leaves the machine. The loss is still there, but
    // unlike the home button this key brings no offer.
    back();
    waitUntil([] { return !Core::app->isMachineOpen(); }, "the lobby");
    EXPECT_FALSE(dialog<RYLDialog>());
}

TEST_F(OutOfCoinsTest, InTheLobbyNobodyIsAskedAboutTheLossOfAnotherDay) {
    server.setSurprises({server::Surprise::BARGAINS, server::Surprise::CARDS});
    launch();
    server.changePlayer([](server::Player& player) { player.record<server::features::Loss>().coins = LOST_BEFORE; });
    comeBack();
    // The game learns of the loss when he comes back. If it had not, the test below would pass
    // without testing anything.
    ASSERT_GT(Core::userData->getPlayerData().rylc, 0);
    tap("GOALS");
    const auto anyGame = Core::injector->getInstance<QuestsModel>().getQuestsByType(QuestTypesEnum::ANY_GAME.type);
    ASSERT_FALSE(anyGame.empty());
    const auto tile = support::Query("GoalTile").in("Goal_" + std::to_string(anyGame.front()->id));
    // The goal may lie below the visible part of the list, so it is dragged up at most five times
    // until the tile shows.
    for (int i = 0; i < 5 && !shows(tile); ++i) dragAt({400, 350}, {0, -150});
    run(1);
    shoot("broke-lobby-goals");
    tap(tile);
    waitForNoDialog();
}

}  // namespace
