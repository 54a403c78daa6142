/*
 * Checks the special offers: when they appear, what they bring, and that each is limited as the
 * client was told. The fixture turns on bargains as the only surprise, adds a small machine and
 * restarts the session, because the configuration is made at login. Tests then spin, buy and let
 * time pass, and compare replies or the change in coins. Many depend on the order of these steps,
 * since a purchase, a new day or a restart changes what is offered next.
 */
#include <gmock/gmock.h>

#include "base/Url.h"
#include "server/Economy.h"
#include "tests/server/Session.h"
#include "tests/server/SmallMachine.h"

namespace {

using base::json::write;
using server::Clock;
using server::Player;
using server::Surprise;

class BargainsTest : public Session {
protected:
    BargainsTest() {
        server.setSurprises({Surprise::BARGAINS});
        server.with([](server::Game& game) { game.catalogue.add(smallMachine()); });
        restart();
    }

    Value spin() {
        // The outcome is fixed to a loss, so no win disturbs the balances that the tests work out.
        server.forceSpin(NOTHING);
        return ask("spin", {{"sm", 1}, {"tbet", BET}});
    }
    Value latest(const std::string& names) { return post("remote/latestBootvars.php", "", names); }
    // Returns by how much the coins changed while act ran. Checks inside act still count, so a
    // test can look at the reply and the balance in one go.
    std::int64_t gain(const std::function<void()>& act) {
        const std::int64_t before = coins();
        act();
        return coins() - before;
    }
};

TEST_F(BargainsTest, WhoIsSparedThemGetsNone) {
    const char* const KEYS[] = {"playerSegmentationOffers",
                                "segmentedPayerPricePoints",
                                "piggyBanks",
                                "img_url",
                                "ryl_price_points",
                                "nps_price_points",
                                "offerbuttonsale",
                                "ftbEscalation",
                                "fyber",
                                "videoOfferProvider",
                                "offerProvider",
                                "rewardedVideoSettings",
                                "transToAck",
                                "xpromo_url",
                                "removeAds"};
    server.passTime(std::chrono::hours(24));
    restart();
    for (const char* key : KEYS) EXPECT_TRUE(configuration.has(key)) << key;
    server.setSurprises({});
    restart();
    for (const char* key : KEYS) EXPECT_FALSE(configuration.has(key)) << key;
    // The configuration is not the sole place where offers are sent, so the replies to a spin must
    // be free of them too.
    const Value reply = spin();
    for (const char* key : {"offers", "piggyBank"}) EXPECT_FALSE(reply.has(key)) << key;
    EXPECT_FALSE(reply["udata"].has("rvc"));
}

TEST_F(BargainsTest, ThePiggyBankSavesPaysOnceAndMends) {
    constexpr std::int64_t first = 100000;  // as the shop has for the money
    // One losing spin at this stake puts 3 coins into the bank.
    EXPECT_EQ(spin()["piggyBank"]["balance"].whole(), first + 3);
    Value broken;
    EXPECT_EQ(gain([&] { broken = buy("piggy_1"); }), first + 3);
    EXPECT_EQ(broken["addedPbSpinsCoins"].whole(), first + 3);
    EXPECT_EQ(broken["piggyBanks"]["spins"]["pbMendDate"].whole(), NOON + Clock::DAY);
    // Neither the balance nor the savings move while it mends: this spin would otherwise have made
    // it 3 more.
    EXPECT_EQ(spin()["piggyBank"]["balance"].whole(), first) << "it mends";

    // A purchase in the shop mends the bank at once. The date goes back to 0, and the balance
    // starts again at its first value.
    const Value refilled = buy("coins_1")["piggyBanks"]["spins"];
    EXPECT_EQ(refilled["balance"].whole(), 100000);
    EXPECT_EQ(refilled["pbMendDate"].whole(), 0);
    EXPECT_FALSE(buy("coins_1").has("piggyBanks")) << "only while it mends";
    server.changePlayer([](Player& player) { player.level = 25; });
    restart();
    EXPECT_EQ(configuration["piggyBanks"]["spins"]["balance"].whole(), 200000) << "the shop sells him more now";
}

TEST_F(BargainsTest, NoneGivesLessThanTheShopAndEachSaysTruly) {
    using namespace server::economy;
    const auto check = [](std::span<const Product> offers) {
        for (const Product& offer : offers) {
            // An offer with coins is measured against the coin packs, one without against the gem
            // packs.
            const std::span<const Product> shop = offer.coins > 0 ? std::span(COIN_PACKS) : std::span(GEM_PACKS);
            // The comparison is with the pack at exactly the same price. If there is none, the
            // assertion ends this list alone, because it returns from the lambda and not from the
            // test.
            const auto pack = std::ranges::find(shop, offer.cents, &Product::cents);
            ASSERT_NE(pack, shop.end()) << offer.id;
            EXPECT_TRUE(offer.coins >= pack->coins && offer.gems >= pack->gems && offer.keys >= pack->keys) << offer.id;
            const auto worth = [&](const Product& product) {
                return double(offer.coins > 0 ? product.coins : product.gems) / product.cents;
            };
            // The announced extra is relative to the first pack of the shop. An offer that gives
            // 1.5 times as much per cent of money has to say 50, with 2 points of room for
            // rounding.
            EXPECT_NEAR(offer.extraPercent, 100 * worth(offer) / worth(shop.front()) - 100, 2) << offer.id;
        }
    };
    for (const std::span<const Product> offers : {std::span<const Product>(COIN_PACKS),
                                                  {GEM_PACKS},
                                                  {SALE_PACKS},
                                                  {OFFER_PACKS},
                                                  {BUTTON_PACKS},
                                                  {FIRST_PACKS},
                                                  {ADVERT_PACKS}}) {
        check(offers);
    }
    for (std::size_t place = 0; place < std::size(RECOUP_PACKS); ++place) {
        // The loss that a price is for must be no less than the first coin pack would bring for
        // the same money. If that pack gave 100,000 for 100 cents, a price of 300 cents would need
        // 300,000.
        EXPECT_GE(RECOUP_LOSSES[place], COIN_PACKS[0].coins * RECOUP_PACKS[place].cents / COIN_PACKS[0].cents);
    }
}

TEST_F(BargainsTest, ALossIsPaidBackByTheServersFigure) {
    const auto lose = [&](std::int64_t coins) {
        server.with([&](server::Game& game) {
            auto machine = smallMachine();
            // The machine is replaced by one with a single bet that fits the stake: 60,000 is
            // listed as 20,000 and sent whole as tbet.
            machine.bets = {{coins / 3, 1}};
            game.catalogue.add(machine);
        });
        // Covers the stake, and leaves him rich enough to matter further down, where a small loss
        // is not shown to someone with coins.
        server.changePlayer([](Player& player) { player.coins.add(10000000); });
        server.forceSpin(NOTHING);
        return ask("spin", {{"sm", 1}, {"tbet", coins}})["udata"]["rylc"].whole();
    };
    const auto announce = [&](int isCancelled) {
        // The client's customCoins is absurdly high on purpose. What is paid must come from the
        // loss the server has counted.
        const std::string order =
            R"({"sku":"recoup_1","customCoins":99999999,"cancelled":)" + std::to_string(isCancelled) + "}";
        // The same order is repeated to 1001 entries, so the server has to cope with a long
        // history in one request.
        std::string tried = "[" + order;
        for (int others = 0; others < 1000; ++others) tried += "," + order;  // in the last two weeks
        post("/remote/storeTxnMetaData.php", "action=store&trans=" + base::url::encode(tried + "]"));
    };
    EXPECT_EQ(lose(60000), 60000);
    announce(0);
    EXPECT_EQ(lose(60000), 120000);
    // He is paid the 60,000 that stood when the order was announced, not the 120,000 lost by now.
    // After that the count is back at 0.
    EXPECT_EQ(gain([&] { EXPECT_EQ(buy("recoup_1")["addedCredits"].whole(), 60000); }), 60000);
    EXPECT_EQ(ask("uData")["rylc"].whole(), 0);

    EXPECT_EQ(lose(60000), 60000);
    announce(0);
    // The order is called off, so the figure from its announcement no longer holds and the
    // purchase goes by the current loss. That is 360,000, which is cut to the most this price
    // allows.
    announce(1);
    EXPECT_EQ(lose(300000), 360000);
    EXPECT_EQ(gain([&] { buy("recoup_1"); }), 220000) << "the most that this price is for, with his rank";
    lose(60000);
    EXPECT_EQ(ask("getMachine", {{"sm", 1}})["udata"]["rylc"].whole(), 0) << "opened anew";
    EXPECT_EQ(lose(30000), 0) << "he could buy it back today";
    // The loss of 30,000 was counted all along and merely not shown. With an empty purse the same
    // figure appears.
    server.changePlayer([](Player& player) { player.coins = 0; });
    EXPECT_EQ(ask("uData")["rylc"].whole(), 30000) << "but now he has nothing else";
}

TEST_F(BargainsTest, WhoHasNeverPaidGetsASpecialOnceADay) {
    server.setSurprises({Surprise::BARGAINS, Surprise::SALES});
    const auto special = [&] { return ask("uData")["npsoc"].whole(); };
    EXPECT_EQ(special(), 0) << "the second session";
    server.passTime(std::chrono::hours(24));
    restart();
    EXPECT_EQ(special(), 400000);
    // Together with the day above, this lands on the day of a sale, which takes the place of the
    // special.
    server.passTime(std::chrono::days(server::economy::SALE_EVERY_DAYS - 1));
    restart();
    EXPECT_EQ(special(), 0) << "the sale greets him";
    server.passTime(std::chrono::hours(24));
    restart();
    EXPECT_EQ(special(), 400000);
    EXPECT_EQ(configuration["ftbEscalation"]["PricePoint"]["ocr"].whole(), 100000) << "as in the shop";
    buy("coins_1");
    // The 400,000 were promised at login, and the purchase just before must not take them back.
    // The promise holds once, so the same product then brings what the shop gives.
    EXPECT_EQ(gain([&] { buy("special_coins"); }), 400000) << "as he was told, even if he has paid since";
    EXPECT_EQ(gain([&] { buy("special_coins"); }), 100000) << "as in the shop";
    server.passTime(std::chrono::hours(24));
    restart();
    EXPECT_EQ(special(), 0);
}

TEST_F(BargainsTest, OffersFollowOncePricesAreKnownAndAgainAfterAPurchase) {
    // Neither of these replies may carry offers yet. They come with the first spin.
    EXPECT_FALSE(ask("uData").has("offers"));
    EXPECT_FALSE(ask("getInitData").has("offers"));
    const Value told = spin()["offers"];
    EXPECT_EQ(told["update"].size(), 4u) << "one is for higher ranks";
    EXPECT_EQ(told["trigger"][0]["id"].text(), "DAILY_OFFER");

    const char* const REFETCH = "&vars[0]=offers&vars[1]=segmentedPayerPricePoints";
    EXPECT_EQ(buy("offer_coins_2")["addedCredits"].whole(), 1200000);
    const Value again = latest(REFETCH);
    EXPECT_EQ(again["segmentedPayerPricePoints"].size(), 0u) << "the client has them";
    EXPECT_EQ(again["offers"]["create"].size(), 3u) << "without the one that was bought";
    EXPECT_EQ(again["offers"]["update"].size(), 3u);
    // Having been sent is not enough: the trigger is repeated until the client reports that the
    // offer was closed, as it does in the next step.
    EXPECT_TRUE(again["offers"].has("trigger")) << "it was not shown yet";
    ask("notifyActionComplete", {{"a", "close"}, {"offerID", "DAILY_OFFER"}});
    EXPECT_FALSE(latest(REFETCH)["offers"].has("trigger"));
    EXPECT_FALSE(spin().has("offers"));
    restart();
    EXPECT_FALSE(spin()["offers"].has("trigger")) << "once a day";

    // Leaves two stakes, of which the next spin loses one. Being nearly out of coins is what
    // brings the personal offer.
    server.changePlayer([](Player& player) { player.coins.spend(player.coins - 2 * BET); });
    EXPECT_EQ(write(spin()["offers"]["loadGenericAssets"]), R"([{"id":"personalofferjustforyou_offer_assets"}])");
    server.passTime(std::chrono::hours(24));
    restart();
    // The four from the start less the one he bought make three, so the personal offer is not
    // among them.
    EXPECT_EQ(configuration["playerSegmentationOffers"].size(), 3u) << "it came one time only";
}

TEST_F(BargainsTest, ABargainIsSoldOnceAndThenBringsWhatTheShopHas) {
    const auto coinsFor = [&](const char* product) { return buy(product)["addedCredits"].whole(); };
    // Each row has what the first purchase brings and what every later one on that day brings. The
    // money is always taken, so the second must still give what the shop has for it.
    for (const auto& [product, bargain, inShop] :
         {std::tuple{"first_coins", 300000, 100000}, {"offer_coins_1", 625000, 275000}}) {
        EXPECT_EQ(coinsFor(product), bargain);
        EXPECT_EQ(coinsFor(product), inShop);
    }
    EXPECT_EQ(buy("offer_gems_v3_1")["addedGems"].whole(), 6000);
    EXPECT_EQ(buy("offer_gems_v3_1")["addedGems"].whole(), 3000);
    EXPECT_LT(coinsFor("sale_coins_1"), 200000) << "there is no sale";
    EXPECT_GE(coinsFor("offer_coins_2"), 1200000);
    // A new day renews offer_coins_1 but neither first_coins nor offer_coins_2, which were for one
    // time.
    server.passTime(std::chrono::days(1));
    EXPECT_GE(coinsFor("offer_coins_1"), 625000) << "by now with the extra of his rank";
    EXPECT_LT(coinsFor("first_coins"), 300000);
    EXPECT_LT(coinsFor("offer_coins_2"), 1200000) << "one time only";
}

TEST_F(BargainsTest, AVideoIsPaidOnceAndListedUntilAcknowledged) {
    // The trans_id tells one video from another, and the answer is "ok" even where nothing is
    // paid, so the coins alone show the difference.
    const auto report = [&](const std::string& id, const char* type = "coins") {
        const std::int64_t paid = gain([&] {
            EXPECT_EQ(
                post("remote/clientFyberCompletion.php", "", "&type=" + std::string(type) + "&trans_id=" + id)["status"]
                    .text(),
                "ok");
        });
        return paid;
    };
    EXPECT_EQ(report("a"), 5000);
    restart();
    EXPECT_EQ(report("a"), 0);
    EXPECT_EQ(report("b", "doubleup"), 0);
    const Value waiting = latest("&vars[]=transToAck")["transToAck"];
    // Video "b" is missing from the list because it paid nothing.
    EXPECT_EQ(write(waiting), R"([{"date":"10/4/2024","type_id":164,"desc":"Video reward","val":5000,"transId":"a"}])");
    // The unknown "x" is confirmed along with "a", so the client can forget both.
    EXPECT_EQ(write(ask("ackTrans", {{"transIds", Value::list({"a", "x"})}})["transIds"]), R"(["a","x"])");
    EXPECT_EQ(latest("&vars[]=transToAck")["transToAck"].size(), 0u);
    // One very long id and a thousand short ones: the reply may confirm just a part of them, or it
    // would grow with whatever is sent.
    Value padding = Value::list({std::string(1000, 'x')});
    for (int id = 0; id < 1000; ++id) padding.push(id);
    EXPECT_LT(ask("ackTrans", {{"transIds", padding}})["transIds"].size(), 100u) << "the reply is stored";

    // These nine and "a" make the ten that are paid in a day. The "doubleup" report does not
    // count.
    for (int video = 1; video < 10; ++video) EXPECT_EQ(report(std::to_string(video)), 5000);
    EXPECT_EQ(report("10"), 0) << "ten a day";
    restart();
    const auto paidToday = [&] { return configuration["rewardedVideoSettings"]["paidToday"].whole(); };
    EXPECT_EQ(paidToday(), 10);
    // One second before seven in the morning the old day still holds. The refusal does not use up
    // the id, as "11" is paid one second later, whereas "a" stays paid even on the new day.
    server.setTime(NOON + 19 * 60 * 60 - 1);
    EXPECT_EQ(report("11"), 0);
    server.setTime(NOON + 19 * 60 * 60);
    EXPECT_EQ(report("11"), 5000) << "the day turns at seven";
    EXPECT_EQ(report("a"), 0);
    restart();
    EXPECT_EQ(paidToday(), 1);
}

TEST_F(BargainsTest, AdvertsCanBeBoughtAway) {
    const std::string settingsPage = "adverts/api/v1/get-settings";
    const auto placements = [](const Value& settings) {
        EXPECT_EQ(settings["status"].text(), "success");
        return settings["data"]["ad_placements"].size();
    };
    EXPECT_EQ(placements(post(settingsPage, "")), 2u);
    // Sent without the session's login, and with the language in the query, which the page behind
    // the advert has to follow.
    const Value advert = client->http("POST", "/slots/adverts/api/v1/get-ad?lang=fr_FR", "").json()["data"];
    const std::string page = advert["target_url"].text();
    // The target is a full address, so the part before the path is cut off to ask the test server
    // for it.
    EXPECT_THAT(client->get(page.substr(page.find("/slots"))).body, testing::HasSubstr("remplace une publicité"));
    EXPECT_EQ(gain([&] { EXPECT_TRUE(buy("remove_ads").has("boughtViaRemoveAds")); }), 100000);
    EXPECT_EQ(placements(post(settingsPage, "")), 0u);
    const std::string uid = configuration["uid"].text();
    // This request names the player but brings no signature, so it gets the answer for a stranger,
    // with both placements.
    const Value told = client->http("POST", "/slots/" + settingsPage + "?fb_sig_user=" + uid, "uid=" + uid).json();
    EXPECT_EQ(placements(told), 2u) << "that he has is nobody else's business";
    restart();
    EXPECT_FALSE(configuration.has("xpromo_url"));
    EXPECT_TRUE(configuration.has("fyber")) << "videos stay";
}

}  // namespace
