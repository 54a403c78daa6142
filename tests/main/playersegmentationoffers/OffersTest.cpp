// Special offers, from the server's words to the player's coins.
#include <gmock/gmock.h>

#include "base/Json.h"
#include "main/genericassets/views/GenericDialog.h"
#include "main/net/ServerDataEvent.h"
#include "main/playersegmentationoffers/OfferDialogs.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferActionEvent.h"
#include "main/playersegmentationoffers/helpers/TemplateFormatHelper.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferModel.h"
#include "main/shop/ShopDialogs.h"
#include "main/shop/views/ShopDialog.h"
#include "main/ui/panels/machine/hud/MachineHUDBackUI.h"
#include "support/MachineVisit.h"
#include "support/StoreSheet.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace {

using client::genericassets::views::GenericDialog;
using client::playersegmentationoffers::helpers::TemplateFormatHelper;
using client::shop::views::ShopDialog;
using server::Surprise;

constexpr const char* DAILY = "DAILY_OFFER";
constexpr const char* DAILY_PACK = "specialofferjustforyou_gems_coins_oa";

// Drives a game through offers in two ways: the ones its server makes by itself, and made-up
// replies given to push(). The visit is a member, so that launch() here can add the return which
// starts a second session.
struct OffersTest : testing::Test {
    OffersTest() { program.server.setSurprises({Surprise::BARGAINS}); }

    // In his first session nothing opens by itself.
    void launch(const support::Shape& shape = support::TELEVISION) {
        program.launch(shape);
        program.comeBack();
    }
    // The server tells of them with its first reply to what he does.
    void openShop() {
        // A short visit to a machine makes the server reply, and that reply brings the offers. The
        // shop is opened some seconds later, when they can be shown.
        program.enter();
        program.leave();
        program.run(5);  // the packs are on their way
        program.tap("*LOBBY_HUD_BUY_BTN*");
        program.waitForDialog<ShopDialog>();
        program.run(1);
    }
    static auto& model() { return Core::injector->getInstance<PlayerSegmentationOfferModel>(); }
    // Gives null when the model has no offer of that id, which the tests use to see whether it is
    // gone.
    static auto offer(const char* id = DAILY) { return model().getOfferVOByID(id); }
    // As any reply of the server may.
    static void push(const std::string& operations) {
        using client::net::ServerDataEvent;
        // The text must be valid JSON, as the parsed result is used unchecked. It becomes the
        // `offers` part of a reply.
        const Value reply = Value::object({{"offers", *base::json::parse(operations)}});
        // Sent as the same event a real reply causes, so the offers take their normal way through
        // the game. It runs inside the Gate, as the test acts from outside the game.
        base::Gate::enter([&] { Core::eventBus->dispatchEvent(ServerDataEvent(ServerDataEvent::RETURNED, reply)); });
    }
    // Counts from the game's idea of the server's time, in seconds. now(0) is over at once,
    // now(3600) in an hour.
    static std::string now(int seconds) { return std::to_string(Core::timeManager->serverTimeSec() + seconds); }
    // Sells coins for a dollar less than they are worth, until `seconds` from now.
    static std::string update(int seconds, const char* id = DAILY) {
        // Gives a bare member without the outer braces, so that it can be joined with a comma to
        // others such as trigger().
        return std::string(R"("update":[{"id":")") + id + R"(","skus":[{"id":"sku_1","value":"offer_coins_1"}],)" +
               R"("expiryTime":)" + now(seconds) + "}]";
    }
    // `more` goes into the trigger's own object behind its type, so it has to begin with a comma.
    static std::string trigger(const char* moment, const char* more = "") {
        return std::string(R"("trigger":[{"id":"DAILY_OFFER","trigger_action":"open","type":")") + moment + "\"" +
               more + "}]";
    }
    void confirmInStore() { support::StoreSheet::answer(program, true); }

    support::MachineVisit program;
};

TEST_F(OffersTest, TheDailyOneOpensAfterASpinAndItsCoinsCountOnce) {
    launch();
    program.enter();
    program.spin(program.LOSS);
    const auto dialog = program.waitForDialog<GenericDialog>();
    // Read when the dialog is up, so the bet of the spin is already paid and the difference below
    // is the purchase alone.
    const std::int64_t before = program.coins();
    // The texts belong together: 625,000 is what 150% on top makes of 250,000.
    EXPECT_EQ(program.textOf("TEXT_AMOUNT"), "625,000");
    EXPECT_EQ(program.textOf("TEXT_CHIPS"), "+10");
    EXPECT_EQ(program.textOf("TEXT_BONUS"), "+150%");
    EXPECT_TRUE(program.shows("$4.99"));
    program.strip("offer-daily", 2);
    program.shoot("offer-daily");
    program.tap("BUTTON_BUY");
    confirmInStore();
    // The pointer taken above keeps the dialog's object alive, so it can still be asked after it
    // has left the screen.
    program.waitUntil([&] { return dialog->isDestroyed(); }, "the offer to go");
    program.comeToRest();
    program.run(4);
    // Exactly one pack. The wait before it gives a second booking the time to show up.
    EXPECT_EQ(program.coins(), before + 625'000);
    program.expectBalancedBooks();
    // Buying it removes this offer, while another one is there after the purchase.
    EXPECT_FALSE(offer()) << "until tomorrow";
    EXPECT_TRUE(offer("OOC_OFFER"));
    program.play(program.LOSS);
    program.expectBalancedBooks();
}

TEST_F(OffersTest, OnceClosedItStaysAwayForTheDay) {
    launch();
    program.enter();
    program.spin(program.LOSS);
    program.waitForDialog<GenericDialog>();
    program.tap("CLOSE");
    program.waitForNoDialog();
    program.run(1);
    // The shop is opened directly, to buy an ordinary pack that has nothing to do with the offer
    // just closed.
    Dialog::openShopDialog("test");
    program.waitForDialog<ShopDialog>();
    program.tap("$1.99");
    confirmInStore();
    program.run(6);
    program.back();
    program.spin(program.LOSS);
    program.waitForReels();
    // Time enough for an offer to open if it were going to. Without the wait its absence would
    // prove little.
    program.run(4);
    EXPECT_FALSE(program.dialog<GenericDialog>()) << "also not after a purchase has brought all offers anew";
    program.comeToRest();
    program.expectBalancedBooks();
}

TEST_F(OffersTest, TheShopHasAStripAndABetterTile) {
    // Set before the first launch, so that the pictures show the shop of a player with a high
    // rank.
    program.server.changePlayer([](server::Player& player) { player.vipPoints = 10'000'000; });
    for (const auto& [shape, language] :
         {std::pair{support::TABLET, "fr_FR"}, {support::TELEVISION, ""}, {support::LONG_PHONE, "fr_FR"}}) {
        program.language = language;
        program.launch(shape);
        openShop();
        // Both tabs must carry the tag, so the offer is not tied to the coin packs.
        for (const char* tab : {"TabPageCoinsForMoney", "TabPageGems"}) {
            program.tap(std::string(tab) + "_TAB");
            program.run(1);
            EXPECT_TRUE(program.shows("STATIC_TAG"));
            program.shoot(std::string("offer-") + tab + "-" + shape.name);
        }
        program.end();
    }
}

TEST_F(OffersTest, WhatTheShopOffersIsBoughtThere) {
    launch();
    openShop();
    const std::int64_t before = program.coins();
    // The order matters: as long as both are there, the tap on the button hits the tile. Once its
    // tag is gone, the same name leads to the strip.
    for (const char* place : {"STATIC_TAG", "STATIC_STRIP"}) {
        ASSERT_TRUE(program.shows(place)) << place;
        program.tap("BUTTON_BUY");  // that of the tile comes first
        confirmInStore();
        if (std::string_view(place) == "STATIC_TAG") program.tap("OK");  // there were keys too
        program.waitUntilGone(place);
        program.run(5);  // what is left has come anew
        EXPECT_FALSE(program.shows(place)) << place;
    }
    program.run(4);
    // At least 21,200,000 more. It is a lower bound because the first purchase may raise his rank
    // and with it the second pack.
    EXPECT_GE(program.coins(), before + 1'200'000 + 20'000'000) << "and more with the first one's VIP rank";
    program.expectBalancedBooks();
}

TEST_F(OffersTest, TwoGoodsAndATimerFitIntoOneText) {
    launch();
    // One reply creates the offer, gives it goods and an end, and opens it, so it must be taken in
    // that order. The id sku_1 is also the beginning of sku_10, and filling in the first may not
    // spoil the second.
    push(R"({"create":[{"id":"two","type":"dialog","assetSourceID":"onetimeonly_offer_assets","packagesLeft":3,
        "text_replacements":[{"id":"TEXT_AMOUNT","value":"sku_1:price / sku_10:price {timer:formatTimeNoZeros}"},
                             {"id":"TEXT_TITLE","value":"{packagesLeft}"},
                             {"id":"TEXT_BONUS","value":"{sku_10:bc|formatMultiplied()}"}],
        "button_actions":[{"id":"CLOSE","sequence":[{"type":"close"}]}],
        "expireActionSequence":[{"type":"close"}]}],
        "update":[{"id":"two","skus":[{"id":"sku_1","value":"coins_1"},{"id":"sku_10","value":"offer_coins_1"}],
                   "expiryTime":)" +
         now(40) + R"(}],
        "trigger":[{"id":"two","type":"immediate","trigger_action":"open"}]})");
    const auto dialog = program.waitForDialog<GenericDialog>();
    // The clock has 40 seconds at the start and runs on, so its digits are left open.
    EXPECT_THAT(program.textOf("TEXT_AMOUNT"), testing::MatchesRegex("\\$1.99 / \\$4.99 0[01]:[0-9][0-9]"));
    EXPECT_EQ(program.textOf("TEXT_TITLE"), "3 Packages Left");
    EXPECT_EQ(program.textOf("TEXT_BONUS"), "2X");
    // Nobody taps here: the time runs out, and the closing step given for the expiry has to do it.
    program.waitUntil([&] { return dialog->isClosed(); }, "its end");
    // One of the three packages is used up by now, though nothing was bought.
    EXPECT_EQ(offer("two")->packagesLeft(), 2);
}

TEST_F(OffersTest, AnyIdOfAProductMayStandInAText) {
    // The ids hold a dot and a dash, and the short "1" is also the end of the long one. Replacing
    // it carelessly would make "coins.big-5" of the first text, where 7 is due.
    program.server.configure("pricePoints", R"([{"sku": "1", "item_id": "coins_1", "price": 1.99, "cr": 5},
                                                {"sku": "coins.big-1", "item_id": "coins_2", "price": 4.99, "cr": 7}])");
    program.launch();
    const auto& texts = Core::injector->getInstance<TemplateFormatHelper>();
    const std::pair<const char*, const char*> TEXTS[] = {
        {"coins.big-1:cr and 1:cr", "7 and 5"},
        {"{coins.big-1:cr|calculateCurrency(false,true)}/1:unknown", "7/1:unknown"},
    };
    // Filled directly, with no dialog open. A field that no product has stays in the text as
    // written, so "1:unknown" comes out unchanged.
    for (const auto& [text, written] : TEXTS) EXPECT_EQ(texts.fill(text, *offer(), 0), written);
}

TEST_F(OffersTest, NumbersAreWrittenAsTheirTextsAsk) {
    program.launch();
    // With true as its first argument calculateCurrency takes the number as hundredths: 149900
    // becomes 1,499.00. formatMultiplied adds one to the hundredth part and drops the rest: 100
    // gives 2X, 250 gives 3X and 0 gives 1X. Where the function is unknown or the value is no
    // number, the words stay and just the braces go, also single ones.
    const std::pair<const char*, const char*> TEXTS[] = {
        {"{1500000|calculateCurrency(false,true)}", "1,500,000"},
        {"{149900|calculateCurrency(true,true)}", "1,499.00"},
        {"{100|formatMultiplied()} {250|formatMultiplied()}", "2X 3X"},
        {"{0|formatMultiplied()} {word} {x|calculateCurrency(false)} }{", "1X word x|calculateCurrency(false) "},
        {"{5|unknown()} {5", "5|unknown() 5"},
    };
    for (const auto& [text, written] : TEXTS) EXPECT_EQ(TemplateFormatHelper::format(text), written);
}

TEST_F(OffersTest, WhatCannotBeSoldDoesNotOpen) {
    launch();
    // The leading comma joins it to the update before it, and the brace closes the whole reply.
    const std::string open = "," + trigger("immediate") + "}";
    // The first product is known to the store, the second is not. One missing product has to be
    // enough to keep the whole offer shut.
    const std::string unknown =
        R"({"update":[{"id":"DAILY_OFFER","skus":[{"id":"sku_1","value":"offer_coins_1"},{"id":"sku_2","value":"x"}]}])";
    // The first offer is over the moment it arrives, the second has a product nobody can buy.
    for (const std::string& operations : {"{" + update(0) + open, unknown + open}) {
        push(operations);
        program.run(5);
        EXPECT_FALSE(program.dialog()) << operations;
        // Asking for the offer directly is refused as well, so the trigger is not the sole place
        // that checks.
        EXPECT_FALSE(Dialog::openOffer(DAILY));
    }
    // Announced before the push, because loading the unknown pack is meant to fail and the error
    // would otherwise count against the test.
    program.expectError("ERROR_LOAD_ERROR");
    push(R"({"create":[{"id":"lost","type":"dialog","assetSourceID":"unknown"}],
             "trigger":[{"id":"lost","type":"immediate","trigger_action":"open"}]})");
    program.run(3);
    EXPECT_FALSE(program.dialog());
}

TEST_F(OffersTest, ATriggerActsOnceAndEndsWithItsOffer) {
    launch();
    program.enter();
    program.spin(program.LOSS);
    program.waitForDialog<GenericDialog>();
    // The offer of the day is closed first, so that a dialog seen later can come from the test's
    // own triggers alone.
    program.tap("CLOSE");
    program.comeToRest();
    // Renews the offer for an hour, sets a trigger on the end of a spin, applies the given
    // operations and spins. It tells whether the offer opened and closes it again, so that the
    // next call starts from the same state.
    const auto opens = [&](const std::string& operations) {
        push("{" + update(3600) + "," +
             trigger("SpinEvent_SPIN_FINISHED", R"(,"killTriggers":["MachineEvent_CLEARED"])") + "}");
        if (!operations.empty()) push(operations);
        program.spin(program.LOSS);
        program.waitForReels();
        program.run(5);
        const bool isOpen = program.dialog<GenericDialog>() != nullptr;
        if (isOpen) program.tap("CLOSE");
        program.comeToRest();
        return isOpen;
    };
    // The plain case comes first and shows that the trigger works. Without it the two refusals
    // after it would mean nothing.
    EXPECT_TRUE(opens(""));
    EXPECT_FALSE(opens(R"({"killtrigger":[{"id":"DAILY_OFFER"}]})"));
    // Destroying comes last, as it takes the offer itself away and not just its trigger.
    EXPECT_FALSE(opens(R"({"destroy":[{"id":"DAILY_OFFER"}]})"));
}

TEST_F(OffersTest, ARestartEndsWhatWasOpenAndDoublesNothing) {
    launch();
    program.enter();
    program.spin(program.LOSS);
    program.waitForDialog<GenericDialog>();
    // Now one offer is open and a trigger waits for the end of a turn. The restart has to drop
    // both.
    push("{" + trigger("MachineEvent_MACHINE_TURN_COMPLETE") + "}");
    const auto all = [] {
        return Core::injector->getInstance<client::common::purchasing::StoreModel>()
            .getInAppPurchasePricePoints()
            .size();
    };
    // Counted before the restart, because loading the products a second time must not add them to
    // the old ones.
    const std::size_t before = all();
    Core::app->restart();
    program.waitUntilLoaded();
    EXPECT_EQ(all(), before);
    program.enter();
    program.spin(program.LOSS);
    program.waitForReels();
    program.run(4);
    // Neither the dialog from before nor the trigger left waiting may bring an offer after this
    // spin.
    EXPECT_FALSE(program.dialog<GenericDialog>());
    program.comeToRest();
    program.expectBalancedBooks();
}

TEST_F(OffersTest, WithoutAnAnswerTheNewOffersAreAskedForAgain) {
    launch();
    program.enter();
    program.spin(program.LOSS);
    program.waitForDialog<GenericDialog>();
    // Allowed before the fault is set, since the lost request will report an error of the network.
    program.allowError(".net::");
    // Set after the start of the game, so that it hits the request which follows the purchase and
    // not the loading.
    program.server.faults().add({.kind = server::Fault::Kind::RESET, .name = "latestBootvars"});
    program.tap("BUTTON_BUY");
    confirmInStore();
    program.run(8);
    program.comeToRest();
    // The offers are there in spite of the lost answer, so they were asked for again within the
    // seconds above.
    EXPECT_TRUE(offer("OOC_OFFER"));
    program.expectBalancedBooks();
}

// This offer fills a fixed place on the screen and is no dialog. The test takes the place through
// opening, hiding, loss of its pack, expiry and closing.
TEST_F(OffersTest, ThePlaceBehindTheHudShowsItsOffer) {
    launch();
    const auto group = Core::textureManager->createTextureGroup("place");
    const auto place = program.show(create<client::ui::panels::machine::hud::MachineHUDBackUI>(group));
    // The offer carries the same id as the place it is to fill. Its pack is loaded by the same
    // reply, and the update gives it an hour.
    push(R"({"loadGenericAssets":[{"id":"bottomhud_zinnia_offer_assets"}],
             "create":[{"id":"MachineHUDBackUI","type":"ui_placeholder","assetSourceID":"bottomhud_zinnia_offer_assets",
                        "text_replacements":[{"id":"TEXT_TIMER","value":"{timer}"}],
                        "expireActionSequence":[{"type":"clear"}]}],)" +
         update(3600, "MachineHUDBackUI") + "}");
    program.run(5);
    // Being loaded is not enough: the offer stays hidden until a trigger opens it.
    EXPECT_FALSE(program.shows("STATIC_STRIP"));
    const auto act = [&](const char* action) {
        push(std::string(R"({"trigger":[{"id":"MachineHUDBackUI","type":"immediate","trigger_action":")") + action +
             "\"}]}");
        program.run(0.5);
    };
    act("open");
    EXPECT_TRUE(program.shows("STATIC_STRIP"));
    // An hour less the seconds that have passed, hence 59 minutes.
    EXPECT_THAT(program.textOf("TEXT_TIMER"), testing::HasSubstr("59m"));
    program.shoot("offer-hud");
    act("hide");
    EXPECT_FALSE(program.shows("STATIC_STRIP"));
    act("open");
    EXPECT_TRUE(program.shows("STATIC_STRIP"));
    // With the pack gone, its picture must vanish at once, without another step of the game.
    push(R"({"destroyGenericAssets":[{"id":"bottomhud_zinnia_offer_assets"}]})");
    EXPECT_FALSE(program.shows("STATIC_STRIP"));
    // The pack comes back after a while, but the offer has to be opened again by hand.
    push(R"({"loadGenericAssets":[{"id":"bottomhud_zinnia_offer_assets"}]})");
    program.run(5);
    act("open");
    EXPECT_TRUE(program.shows("STATIC_STRIP"));
    int ends = 0;
    using client::playersegmentationoffers::events::PlayerSegmentationOfferActionEvent;
    // Listens from here on, so just the actions of the expiry are counted and not the earlier
    // triggers.
    Core::eventBus->add(PlayerSegmentationOfferActionEvent::EXECUTE, program.main.get(), [&] { ++ends; });
    // Shortens the hour to two seconds. The run of four then passes the end, and a second notice
    // would be counted too.
    push("{" + update(2, "MachineHUDBackUI") + "}");
    program.run(4);
    EXPECT_EQ(ends, 1) << "also of one whose pack has gone and come again";
    EXPECT_FALSE(program.shows("STATIC_STRIP"));
    // Hiding left the place where it was, while closing takes it off its parent for good.
    act("close");
    EXPECT_FALSE(place->getParent());
}

}  // namespace
