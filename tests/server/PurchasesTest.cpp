/*
 * Follows a purchase from the local store to the player's balance: a product is ordered, the
 * signed order is presented to the game server, and the reply and the books are compared. Ordering
 * and presenting are separate steps, so a test can present an order twice, hold it back over a
 * restart or let another player bring it. restart() replaces configuration, so whatever must
 * outlast it is copied first. Sales and double experience depend on time, which the tests move by
 * the server's clock.
 */
#include "server/features/DoubleXp.h"
#include "server/features/Purchases.h"
#include "tests/server/Session.h"
#include "tests/server/SmallMachine.h"

namespace {

using base::json::write;
using server::Player;
using server::Surprise;
using server::features::DoubleXp;

class PurchasesTest : public Session {
protected:
    PurchasesTest() {
        // Session has logged the player in by now. A test about sales or offers switches on just
        // the surprise it needs.
        server.setSurprises({});
        server.with([](server::Game& game) { game.catalogue.add(smallMachine()); });
    }

    // Always from the same device.
    Value tryToBuy(const std::string& product, const std::string& attempt = "a") {
        // The same product and attempt get the same order again, while a new attempt is refused
        // until that order is consumed. The strings go into the form as they are, so product may
        // carry further fields behind an &.
        return store("buy", "account=tablet&product=" + product + "&attempt=" + attempt);
    }

    Value spin(int isDouble) {
        server.forceSpin(NOTHING);
        return ask("spin", {{"sm", 1}, {"tbet", BET}, {"xpev", isDouble}});
    }
    std::int64_t experienceOf(int isDouble) {
        const std::int64_t before = server.player().xp;
        spin(isDouble);
        return server.player().xp - before;
    }
};

TEST_F(PurchasesTest, TheStoreKeepsAnOrderUntilItIsConsumed) {
    // An id the store doesn't know is left out of the list without failing the request. Buying it
    // answers with code 4.
    const Value products = store("products", "ids=coins_2,unknown")["products"];
    EXPECT_EQ(write(products), R"([{"id":"coins_2","title":"Stack of Coins","price":"$4.99"}])");
    EXPECT_EQ(store("products", "ids=prizes_90_m1&lang=fr_FR")["products"][0]["title"].text(), "90 lots");
    EXPECT_EQ(tryToBuy("unknown")["code"].whole(), 4);
    const Value order = tryToBuy("coins_2")["order"];
    EXPECT_EQ(write(tryToBuy("coins_2")["order"]), write(order)) << "the reply was lost";
    EXPECT_EQ(tryToBuy("coins_2", "b")["code"].whole(), 7);
    EXPECT_EQ(write(store("orders", "account=tablet")["orders"]), "[" + write(order) + "]");
    EXPECT_EQ(store("orders", "account=phone")["orders"].size(), 0u);
    const std::string named = "account=tablet&orderId=" + order["orderId"].text();
    // Finishing just marks the order. Consuming takes it off the list, after which the tablet can
    // buy the product again.
    EXPECT_TRUE(store("finish", named)["success"].flag());
    EXPECT_TRUE(store("orders", "account=tablet")["orders"][0]["isFinished"].flag());
    EXPECT_TRUE(store("consume", named)["success"].flag());
    EXPECT_EQ(store("orders", "account=tablet")["orders"].size(), 0u);
    EXPECT_TRUE(tryToBuy("coins_2", "c").has("order"));
}

TEST_F(PurchasesTest, AReceiptIsPaidOnceByItsSignedProduct) {
    // At level 50 the product's 1300000 coins become 3900000. A new player gets the plain 1300000
    // for it in the next test.
    server.changePlayer([](Player& player) { player.level = 50; });
    const Value order = tryToBuy("coins_4")["order"];
    const Player before = server.player();
    const Value reply = present(order);
    EXPECT_EQ(reply["addedCredits"].whole(), 3 * 1300000);
    EXPECT_EQ(reply["addedGems"].whole(), 25);
    EXPECT_EQ(reply["addedMachineKeys"].whole(), 1);
    EXPECT_EQ(reply["usdPrice"].number(), 19.99);
    // Within the session the order gets its first reply again, amounts included, and in a new
    // session zeros. The balance below has seen three presentations and must have grown by one
    // payment.
    EXPECT_EQ(write(present(order)), write(reply)) << "the same session may have missed it";
    restart();
    EXPECT_EQ(write(present(order)), R"({"addedCredits":0,"addedGems":0,"addedMachineKeys":0})");

    const Player player = server.player();
    EXPECT_EQ(player.coins, before.coins + 3900000);
    EXPECT_EQ(player.gems, before.gems + 25);
    EXPECT_EQ(player.vipPoints, before.vipPoints + 200);
    const Value user = ask("uData");
    EXPECT_EQ(user["pu"].whole(), 1);
    EXPECT_EQ(user["shop_xplb"].text(), "Level Bonus x3");
}

TEST_F(PurchasesTest, AnOrderIsPaidToWhoHasPlacedItWhoeverBringsIt) {
    // The order names its buyer in developerPayload, which travels behind product. Using product
    // as the attempt too keeps orders for different products apart.
    const auto order = [&](const Value& buyer, const std::string& product) {
        return tryToBuy(product + "&developerPayload=" + buyer["naid"].text(), product)["order"];
    };
    const auto playerOf = [&](const std::string& uid) {
        Player player;
        server.with([&](server::Game& game) { player = game.players.find(uid).value(); });
        return player;
    };
    const Value buyer = configuration;
    const Player before = server.player();
    const Value coinOrder = order(buyer, "coins_4");
    const Value moved = order(buyer, "coins_1");
    // Without a configuration startUp() brings a new player. He presents the buyer's order twice
    // and is told zeros, while the buyer, who is not logged in, gets his coins once.
    enter(client->startUp());
    const Player other = server.player();
    for (int times = 0; times < 2; ++times) {
        EXPECT_EQ(write(present(coinOrder)), R"({"addedCredits":0,"addedGems":0,"addedMachineKeys":0})");
    }
    EXPECT_EQ(coins(), other.coins);
    EXPECT_EQ(server.player().vipPoints, other.vipPoints);
    EXPECT_EQ(playerOf(buyer["uid"].text()).coins, before.coins + 1'300'000);

    enter(client->startUp(buyer));
    EXPECT_EQ(coins(), before.coins + 1'300'000);
    EXPECT_EQ(ask("uData")["vip"].whole(), before.vipPoints + 200);
    const auto message = [&] { return base::url::decode(configuration["onload_message"].text()); };
    EXPECT_EQ(message(), "Your purchase has arrived:\nSacks of Coins");
    ask("getInitData");
    restart();
    EXPECT_EQ(message(), "");

    // His game goes on in an account, and then he has that deleted.
    const std::string account = "&fb_sig_user=1234&access_token=t&action=snmerge&snuid=" + configuration["uid"].text() +
                                "&snssig=" + configuration["ssig"].text();
    client->http("POST", "/slots/remote/bootvars.php?fb_sig_network=net" + account);
    const std::int64_t coinsThere = coins();
    const Value late = order(server::Value::object({{"naid", server.player().id}}), "coins_2");
    enter(client->startUp());
    EXPECT_EQ(present(moved)["addedCredits"].whole(), 0);
    // coins_1 brings 100000, and 10000 come on top. The order was placed before the merge, so the
    // server has to find the account that the game has moved to.
    EXPECT_EQ(playerOf("1234").coins, coinsThere + 110'000) << "with what his rank adds";
    server.with([](server::Game& game) { game.players.remove(game.players.find("1234").value()); });
    // With the account gone there is nobody to pay. The reply has a single member, unlike the
    // three zeros for an order that was paid to somebody else.
    EXPECT_EQ(write(present(late)), R"({"addedCredits":0})");
    EXPECT_EQ(coins(), other.coins);
}

TEST_F(PurchasesTest, ABadReceiptBringsNothingAndIsNoError) {
    const Value order = tryToBuy("coins_1")["order"];
    std::string richer = order["data"].text();
    // Both ids have 7 characters, and the signature remains the one made for coins_1, so it no
    // longer fits the data.
    richer.replace(richer.find("coins_1"), 7, "coins_6");
    const std::int64_t before = coins();
    EXPECT_EQ(write(present(richer, order["signature"].text())), R"({"addedCredits":0})");
    EXPECT_EQ(write(present("", "")), R"({"addedCredits":0})");
    // Such a receipt counts without a signature, but for staff alone: the same request brings 0
    // before setStaff() and 100000 after it.
    const char* const TEST = "&storeReceipt=test-1-2";
    EXPECT_EQ(present(order["data"].text(), "", TEST)["addedCredits"].whole(), 0);
    EXPECT_EQ(coins(), before);
    server.setStaff(true);
    EXPECT_EQ(present(order["data"].text(), "", TEST)["addedCredits"].whole(), 100000);
    EXPECT_TRUE(present(order["data"].text(), order["signature"].text(), "&die_before_recording=1").has("err"));
    EXPECT_EQ(coins(), before + 100000) << "nothing of it was kept";
}

TEST_F(PurchasesTest, TheSaleComesEveryFifthDay) {
    server.setSurprises({Surprise::SALES});
    for (int day = 0; day <= 10; ++day) {
        server.setTime(NOON + day * server::Clock::DAY);
        // psale comes with the configuration, so each day needs a new start to show it.
        restart();
        EXPECT_EQ(configuration.has("psale"), day == 5 || day == 10) << day;
    }
    const Value& packs = configuration["psale"]["replacement_price_points"];
    EXPECT_EQ(packs[0]["cr"].whole(), 16000000);
    EXPECT_EQ(packs[0]["ocr"].whole(), 8000000);
    EXPECT_EQ(configuration["miscPricePoints"].size(), packs.size()) << "so that the store tells their prices";

    // NOON / DAY drops the half day and gives 20000, so this is 3600 past the midnight that ends
    // day 10. A restart before the next check would spoil it, as the session must date from the
    // sale day.
    server.setTime((NOON / server::Clock::DAY + 11) * server::Clock::DAY + 3600);
    const auto isSold = [&](const char* product) { return buy(product)["item"]["sku"].text() == product; };
    EXPECT_TRUE(isSold("sale_coins_1")) << "his shop has been open since";
    const Value order = tryToBuy("sale_coins_2")["order"];
    restart();
    EXPECT_EQ(present(order)["item"]["sku"].text(), "sale_coins_2") << "ordered before he was cut off";
    server.passTime(std::chrono::hours(1));
    EXPECT_FALSE(isSold("sale_coins_1"));

    // Day 15 has a sale again. He closes the shop as the day begins, yet 25 hours later, past its
    // end, the sale still holds for him. After the second closing it holds at first, and an hour
    // later no more.
    server.setTime((NOON / server::Clock::DAY + 15) * server::Clock::DAY);
    restart();
    ask("closeShopDlg");
    server.passTime(std::chrono::hours(25));
    EXPECT_TRUE(isSold("sale_coins_1")) << "he may have opened it again in time";
    ask("closeShopDlg");
    EXPECT_TRUE(isSold("sale_coins_1")) << "the store takes its time";
    server.passTime(std::chrono::hours(1));
    EXPECT_FALSE(isSold("sale_coins_1"));
}

TEST_F(PurchasesTest, GemsAndKeysBuyCoinsAtTheHousesPrice) {
    server.changePlayer([](Player& player) { player.keys = 5; });
    const std::int64_t before = coins();
    // A gem is worth 500 coins, so 10 make 5000 and 50 make 25000. Expecting 50000 for 10 is an
    // error, but a right price that he can't pay gives gemsSpent 0. The -1 tells that 0 from a
    // missing member.
    EXPECT_EQ(ask("purchaseCoinsWithGems", {{"numGems", 10}, {"expectedCoins", 5000}})["gemsSpent"].whole(), 10);
    EXPECT_TRUE(ask("purchaseCoinsWithGems", {{"numGems", 10}, {"expectedCoins", 50000}}).has("err"));
    EXPECT_EQ(ask("purchaseCoinsWithGems", {{"numGems", 50}, {"expectedCoins", 25000}})["gemsSpent"].whole(-1), 0)
        << "he may have spent them on something else while he chose: that must not restart the game";
    for (const bool isPaid : {true, false}) {
        // EXPECT_NE turns the check round: the first trade takes his five keys and its reply has
        // no keysSpent, the second finds no keys and its reply has it.
        EXPECT_NE(ask("tradeInMachineKeys", {{"numKeys", 5}, {"expectedCoins", 10000}}).has("keysSpent"), isPaid);
    }
    EXPECT_EQ(coins(), before + 15000);
}

TEST_F(PurchasesTest, DoubleExperienceRunsByTheServersClock) {
    EXPECT_EQ(experienceOf(1), BET) << "none was started";
    present(tryToBuy("double_xp_60")["order"]);
    EXPECT_EQ(ask("uData")["pdxp"].whole(), 3600);
    // The client's 99999 is ignored, and the 3600 he bought are what starts.
    EXPECT_EQ(ask("startDoubleXP", {{"dxpTimerSecsRemaining", 99999}})["dxpSecsAdded"].whole(), 3600);
    EXPECT_EQ(experienceOf(0), BET);
    EXPECT_EQ(experienceOf(1), 2 * BET);

    server.forceSpin(R"({"bgw": 1})");
    ask("spin", {{"sm", 1}, {"tbet", BET}});
    ask("stopDoubleXP");
    server.passTime(std::chrono::hours(2));
    EXPECT_EQ(experienceOf(1), 2 * BET) << "a paid spin ends the pause";
    ask("stopDoubleXP");
    restart();
    EXPECT_EQ(ask("uData")["pdxp"].whole(), 3600) << "what a pause held waits";

    ask("startDoubleXP");
    ask("stopDoubleXP");  // without a game or free spins, for which alone time stands still
    server.passTime(std::chrono::seconds(600));
    EXPECT_EQ(ask("startDoubleXP")["dxpTimerSecsRemaining"].whole(), 3000) << "the client counts on from there";
    // Of the 3000 left this overshoots by 100. One bet is still doubled, and the next is not,
    // though no time passes between them.
    server.passTime(std::chrono::seconds(3100));
    EXPECT_EQ(experienceOf(1), 2 * BET) << "it may have waited for the connection";
    EXPECT_EQ(experienceOf(1), BET);

    present(tryToBuy("double_xp_60")["order"]);
    for (int pause = 0; pause < 3; ++pause) {
        ask("startDoubleXP");
        server.forceSpin(R"({"bgw": 1})");  // always a reason to pause
        ask("spin", {{"sm", 1}, {"tbet", BET}});
        ask("stopDoubleXP");
        server.passTime(std::chrono::hours(2));
    }
    EXPECT_EQ(experienceOf(1), BET) << "it can't be held for ever, nor does a bet wait for hours";
}

TEST_F(PurchasesTest, SomeLevelsLeadToADialog) {
    server.setSurprises({Surprise::OFFERS});
    for (const auto& [level, dialog] : {std::pair{10, "dxpIapOffer"}, {11, ""}, {12, "vipInfo"}}) {
        server.changePlayer([level = level](Player& player) {
            player.level = level - 1;
            // One point short of the next level, so the 30 from spin(0) carry him over. The dialog
            // is asked for before that, while this level is still the next one, at index 1.
            player.xp = server::economy::Level::at(level - 1).span - 1;
        });
        EXPECT_EQ(ask("getInitData")["nearbyLevels"][1]["dlg"].text(), dialog);
        EXPECT_EQ(spin(0)["levelUps"][0]["dlg"].text(), dialog);
    }
}

}  // namespace
