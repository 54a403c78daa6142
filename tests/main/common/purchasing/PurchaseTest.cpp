// A purchase through the running program, the store's sheet and the game server. What was paid arrives, once.
#include <gmock/gmock.h>

#include "main/app/RtAppMain.h"
#include "main/common/purchasing/IPurchaseController.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/common/purchasing/PurchaseModel.h"
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/common/purchasing/managers/OutstandingPaymentCompletedDialog.h"
#include "main/common/purchasing/managers/gems/GemsModel.h"
#include "main/common/purchasing/managers/keys/KeysModel.h"
#include "main/leaderboard/events/PaidAvatarPurchaseEvent.h"
#include "main/shop/views/ShopDialog.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/sale/SalesDialog.h"
#include "platform/store/LocalStore.h"
#include "support/Holdings.h"
#include "support/Program.h"
#include "support/StoreSheet.h"

namespace {

using client::shop::views::ShopDialog;
using client::ui::dialogs::sale::SalesDialog;
using platform::store::Billing;
using server::Fault;
using support::StoreSheet;

constexpr const char* RECEIPTS = "callbacks/google_payments.php";

// Each test runs a purchase in three steps: buy() starts it and returns, the sheet is answered,
// and waitForOutcome() waits for the end. The callbacks are bound to buyer and leave their verdict
// in outcome, which all purchases of a test share.
struct PurchaseTest : testing::Test {
    // Finds only what the shop lists at the moment, so a pack of a sale that does not run gives
    // nullptr. Callers that read its fields need a pack that is on show.
    static CoinPricePoint pack(const std::string& sku) {
        for (const auto& each : Core::coinPurchaseManager->getStorePricePoints()) {
            if (each->sku == sku) return each;
        }
        return nullptr;
    }

    void buy(const Sku& sku) {
        // An empty outcome means undecided. Without this line, waitForOutcome() would be met at
        // once by the verdict of the purchase before.
        outcome.clear();
        Core::injector->getInstance<IPurchaseController>()
            .purchase(sku, cancel, "test")
            .then(buyer.get(), [this](bool) { outcome = "bought"; })
            .otherwise(buyer.get(), [this] { outcome = "not bought"; });
    }
    static Billing& billing() { return Core::injector->getInstance<Billing>(); }
    void waitForSheet() { program.waitUntil(StoreSheet::isOpen, "the store's sheet"); }
    void answerSheet(bool accept) {
        StoreSheet::answer(program, accept);
        EXPECT_FALSE(StoreSheet::isOpen());
    }
    // Waits for the verdict, then for the dialogs to go, then for the animation. A dialog that
    // needs a tap has to be tapped before this is called, as the tests do with "Continue" and
    // "OK".
    void waitForOutcome() {
        program.waitUntil([this] { return !outcome.empty(); }, "the end of the purchase");
        program.waitForNoDialog();
        program.run(4);  // what flies lands
    }
    void expectBalancedBooks() {
        EXPECT_EQ(support::holdingsInGame(), support::holdingsOnServer(program.server.player()));
    }
    std::int64_t coinsOnServer() { return program.server.player().coins; }

    support::Program program;
    Signal<> cancel;
    const std::shared_ptr<Object> buyer = create<Object>();
    std::string outcome;
};

TEST_F(PurchaseTest, APackIsPaidForAndFliesIntoTheBar) {
    program.launch();
    const std::int64_t before = coinsOnServer();
    // The store's prices come in some time after the launch, and until then the text may be a
    // substitute.
    program.waitUntil([] { return Core::buyer->getFormattedPrice(*pack("coins_3")) == "$9.99"; }, "the store's price");
    buy(pack("coins_3"));
    waitForSheet();
    program.run(0.5);
    program.shoot("purchase-sheet");
    answerSheet(true);
    program.strip("purchase-coins", 4);
    program.tap("Continue");  // his points have made him a VIP
    waitForOutcome();
    EXPECT_EQ(outcome, "bought");
    EXPECT_EQ(coinsOnServer(), before + 600'000);
    expectBalancedBooks();
    EXPECT_TRUE(support::Holding::player().isPayingUser());
    EXPECT_EQ(Core::injector->getInstance<PurchaseModel>().getLastPurchaseSKU_ID(), "coins_3");
    buy(pack("coins_3"));  // it has been consumed
    answerSheet(true);
    waitForOutcome();
    EXPECT_EQ(outcome, "bought");
    expectBalancedBooks();
}

TEST_F(PurchaseTest, KeysAndChipsComeToo) {
    program.launch(support::TABLET);
    buy(Core::injector->getInstance<KeysModel>().storeKeyPricePoints().front());
    answerSheet(true);
    program.waitFor("3 keys");
    program.strip("purchase-keys", 2);
    program.tap("OK");
    program.strip("purchase-keys-after", 1);
    waitForOutcome();
    expectBalancedBooks();
    buy(Core::injector->getInstance<GemsModel>().storeGemPricePoints().front());
    answerSheet(true);
    waitForOutcome();
    expectBalancedBooks();
    EXPECT_EQ(support::Holding::player().getGems()->get(), 25 + 40);
}

TEST_F(PurchaseTest, WhateverGoesWrongThePlayerGoesOn) {
    using State = platform::store::Purchase::State;
    // Returns a function instead of adding the fault at once. The table below is built before the
    // first purchase, and a fault may strike only in its own case, when the sheet is already open.
    const auto fault = [this](Fault::Kind kind, const char* page, int count) {
        return [this, kind, page, count] { program.server.faults().add({kind, page, count}); };
    };
    // Reports a state in the store's name while the sheet is still open. These cases then refuse
    // the sheet, so nothing may be credited.
    const auto notice = [](State state) {
        return [state] { billing().signalUpdated.dispatch({{.state = state, .error = "No such card"}}); };
    };
    const struct {
        const char* what;
        std::function<void()> trouble;  // with the store's sheet in front of him
        const char* tap;                // what he is asked then
        const char* outcome;
        bool accepts = true;
    } cases[] = {
        {"he changes his mind", [] {}, "", "not bought", false},
        {"the store's answer is lost", fault(Fault::Kind::DROP, "store/buy", 1), "", "bought"},
        {"the receipt is lost", fault(Fault::Kind::RESET, RECEIPTS, -1), "Try again", "bought"},
        {"the store can't consume it", fault(Fault::Kind::RESET, "store/consume", -1), "", "bought"},
        {"somebody has to consent", notice(State::DEFERRED), "OK", "not bought", false},
        {"the store refuses", notice(State::FAILED), "Continue", "not bought", false},
        {"the store is busy", [] { billing().signalPurchaseFailed.dispatch("2"); }, "Continue", "not bought", false},
    };
    program.allowError("Fatal Error");        // of the lost receipt
    program.allowError("Failed to connect");  // the game looks whether anybody is there
    program.launch();
    for (const auto& c : cases) {
        SCOPED_TRACE(c.what);
        const std::int64_t before = coinsOnServer();
        // Each case buys the same pack, so an order that an earlier case left unconsumed would get
        // in the way of the next.
        buy(pack("coins_1"));
        waitForSheet();
        c.trouble();
        answerSheet(c.accepts);
        if (*c.tap) {
            program.waitFor(c.tap);
            // The faults have to go before the tap, or "Try again" would send the receipt into the
            // same fault once more. Cases with an empty text skip this block and keep their fault
            // until after the first comparison of the books.
            program.server.faults().clear();
            program.tap(c.tap);
        }
        waitForOutcome();
        EXPECT_EQ(outcome, c.outcome);
        EXPECT_EQ(coinsOnServer(), before + (c.accepts ? 100'000 : 0));
        expectBalancedBooks();
        // Must come before the return: the fault on consuming is still in force here, and the
        // order can be consumed only once it is gone. The same check then follows again, because
        // an order handed over a second time must leave 100,000 more coins and not 200,000.
        program.server.faults().clear();
        program.comeBack();  // the store gives back what it has not consumed
        EXPECT_EQ(coinsOnServer(), before + (c.accepts ? 100'000 : 0));
        expectBalancedBooks();
    }
}

TEST_F(PurchaseTest, WhatIsPaidArrivesWhileHePlaysOnThoughTheStoreGaveUp) {
    program.launch();
    // Taken before anything is bought, so it stays the measure for coins that arrive long after
    // their own purchase was reported as failed.
    const std::int64_t expected = coinsOnServer() + 100'000;
    // One fault hides the answer to the purchase and the other the list of orders, so the game
    // can't learn by either way that the coins were paid for.
    for (const char* page : {"store/buy", "store/orders"}) program.server.faults().add({Fault::Kind::RESET, page, -1});
    buy(pack("coins_1"));
    answerSheet(true);
    program.tap("Continue");  // he is told that it has failed
    program.run(5);           // nor can it tell what he owns
    EXPECT_LT(coinsOnServer(), expected);
    EXPECT_EQ(outcome, "not bought");
    program.server.faults().add({Fault::Kind::LOSE, "store/products"});
    buy(Core::injector->getInstance<KeysModel>().storeKeyPricePoints().front());
    waitForSheet();
    EXPECT_TRUE(program.shows("Processing transaction...")) << "though the store was asked again what he owns";
    // Now the game can hear of the paid coins while the sheet for the keys still stands open. The
    // late order has to be credited without ending the purchase under way, so outcome stays empty
    // until that sheet is refused.
    program.server.faults().clear();
    program.waitUntil([&] { return coinsOnServer() == expected; }, "his coins");
    program.run(5);
    EXPECT_EQ(outcome, "") << "these were the coins, not the keys";
    answerSheet(false);
    waitForOutcome();
    EXPECT_EQ(outcome, "not bought");
    expectBalancedBooks();
}

TEST_F(PurchaseTest, AnOrderArrivesOnceWhereverTheGameEnds) {
    const struct {
        const char* page;
        Fault::Kind fault;
        bool restarts = false;  // instead of ending
    } cases[] = {
        {"store/buy", Fault::Kind::DROP},     // paid, and the game does not know
        {"store/finish", Fault::Kind::LOSE},  // the store still holds it
        {RECEIPTS, Fault::Kind::LOSE},        // the game server does not know
        {RECEIPTS, Fault::Kind::DROP},        // it has paid out, and the game does not know
        {RECEIPTS, Fault::Kind::GARBLE},      // it has paid out, and the game can't read that
        {RECEIPTS, Fault::Kind::LOSE, true}, {RECEIPTS, Fault::Kind::DROP, true},
        {"uData", Fault::Kind::DROP, true},  // the coins fly, and the order is not ticked off
    };
    program.allowError(".net::");
    program.launch();
    for (const auto& c : cases) {
        SCOPED_TRACE(std::string(c.page) + " " + std::to_string(int(c.fault)));
        // The coins are compared for equality, which catches both failures: a lost order leaves
        // the old amount, and one credited twice adds the pack two times.
        const std::int64_t expected = coinsOnServer() + pack("coins_2")->coins;
        program.server.faults().add({c.fault, c.page, -1});
        buy(pack("coins_2"));
        answerSheet(true);
        program.run(0.3);
        // Two ways to break off: the program ends and is launched anew, or it restarts while
        // running. Where it ends, the faults are cleared only afterwards, so no late attempt of
        // the old run can get through and settle the order.
        if (!c.restarts) program.end();
        program.server.faults().clear();
        if (c.restarts) {
            Core::app->restart();
            program.waitUntilLoaded();
        } else {
            program.launch();
        }
        // Gives a dialog time to appear first. Right after loading, the wait for no dialog could
        // be met before one had opened.
        program.run(3);
        program.waitForNoDialog();
        program.run(3);
        EXPECT_EQ(coinsOnServer(), expected);
        expectBalancedBooks();
    }
}

TEST_F(PurchaseTest, TheAppStoreKeepsAnOrderUntilItIsPaidOut) {
    program.launch();
    // The cast is to a reference, so it throws if the billing in use is not the local store. The
    // restart that follows lets the game begin anew with the changed store, whose product ids
    // carry this prefix before the sku.
    dynamic_cast<platform::store::LocalStore&>(billing()).playAppStore("com.velvetqueensapp.");
    Core::app->restart();
    program.waitUntilLoaded();
    program.waitUntil([] { return Core::buyer->getFormattedPrice(*pack("coins_1")) == "$1.99"; }, "the store's price");
    std::vector<std::string> finished;
    billing().signalFinished.add(
        buyer.get(), [&](const platform::store::Purchase& purchase, bool) { finished.push_back(purchase.productId); });
    for (const bool isLost : {false, true}) {
        const std::int64_t before = coinsOnServer();
        finished.clear();
        if (isLost) program.server.faults().add({Fault::Kind::LOSE, "callbacks/ios_verify_receipt.php", -1});
        buy(pack("coins_1"));
        answerSheet(true);
        if (isLost) {
            program.run(0.3);
            // The receipt has not been confirmed, so the order must not be finished yet. Finished
            // now, it would not be handed over again after the restart, and the paid coins would
            // be lost.
            EXPECT_TRUE(finished.empty());
            program.server.faults().clear();
            Core::app->restart();
            program.waitUntilLoaded();
            program.run(4);
        } else {
            waitForOutcome();
            EXPECT_EQ(outcome, "bought");
        }
        EXPECT_THAT(finished, testing::Contains("com.velvetqueensapp.coins_1"));
        EXPECT_EQ(coinsOnServer(), before + 100'000);
        expectBalancedBooks();
    }
}

TEST_F(PurchaseTest, WhoAsksForAnAvatarHearsWhatBecameOfIt) {
    using client::leaderboard::events::PaidAvatarPurchaseEvent;
    program.launch();
    std::string heard;
    for (const auto type : {PaidAvatarPurchaseEvent::PURCHASE_SUCCESS, PaidAvatarPurchaseEvent::PURCHASE_ABORTED}) {
        // Both listeners append to the same string, so an answer that came twice, or both answers
        // together, would fail the comparison as surely as a wrong one.
        Core::eventBus->add(type, buyer.get(),
                            [&heard](const PaidAvatarPurchaseEvent& event) { heard += event.type(); });
    }
    for (const auto& [accepts, answer] : {std::pair{false, "PaidAvatarPurchaseEvent_PURCHASE_ABORTED"},
                                          {true, "PaidAvatarPurchaseEvent_PURCHASE_SUCCESS"}}) {
        heard.clear();
        Core::eventBus->dispatchEvent(PaidAvatarPurchaseEvent(pack("coins_1"), cancel, "test"));
        answerSheet(accepts);
        program.waitUntil([&] { return !heard.empty(); }, "the end of the purchase");
        EXPECT_EQ(heard, answer);
    }
}

TEST_F(PurchaseTest, TheLastAttemptCanBeMarkedAsCancelled) {
    program.launch();
    buy(pack("coins_1"));
    answerSheet(false);
    waitForOutcome();
    auto& attempts = Core::buyer->metaDataComponent();
    // The last attempt was for coins_1, so naming another pack must leave its mark at 0. Only the
    // matching sku sets it to 1.
    attempts.cancelLastMetaData("coins_2");
    EXPECT_THAT(attempts.getMetaDataSerialised(), testing::HasSubstr("\"cancelled\":0"));
    attempts.cancelLastMetaData("coins_1");
    EXPECT_THAT(attempts.getMetaDataSerialised(), testing::HasSubstr("\"cancelled\":1"));
}

TEST_F(PurchaseTest, AnOrderThatComesLateIsCollected) {
    // Set before the launch, so that the program starts in this language.
    program.language = "fr_FR";
    program.launch();
    program.server.faults().add({Fault::Kind::LOSE, RECEIPTS, -1});
    buy(pack("coins_3"));
    waitForSheet();
    program.run(0.2);
    program.shoot("purchase-sheet-fr");
    answerSheet(true);
    program.run(0.3);
    program.end();
    program.server.faults().clear();
    // 30 hours hold one whole day, hence "il y a 1 jour" in the dialog.
    program.server.passTime(std::chrono::hours(30));
    program.launch();
    program.waitForDialog<client::common::purchasing::managers::OutstandingPaymentCompletedDialog>();
    EXPECT_THAT(program.texts(), testing::Contains(testing::HasSubstr("600000 pièces, il y a 1 jour")));
    program.shoot("purchase-late");
    program.tap("Collect");
    program.tap("Collect");  // the gems that came with them
    program.run(4);
    expectBalancedBooks();
}

TEST_F(PurchaseTest, OnTheDayOfASaleItsPosterComesAndItsPacksAreSold) {
    program.server.setSurprises({server::Surprise::SALES});
    program.launch();
    EXPECT_EQ(pack("sale_coins_1"), nullptr);
    program.end();
    program.server.passTime(std::chrono::days(5));
    program.launch();
    program.waitForDialog<SalesDialog>();
    program.shoot("purchase-sale");
    // An alert is opened while the poster is up, yet the tap in the middle of the screen must
    // still lead to the shop. The alert's "Continue" is tapped once the shop has been closed.
    client::Dialog::openAlert("News");
    program.tapAt({Core::screenWidth / 2, Core::screenHeight / 2});
    program.waitForDialog<ShopDialog>()->close();
    program.tap("Continue");
    program.waitForNoDialog();
    // The sale replaces the ordinary packs, and its largest stands first. The smallest then brings
    // 200,000 coins, where coins_1 brings 100,000 in the other tests.
    EXPECT_EQ(Core::coinPurchaseManager->getStorePricePoints().front()->sku, "sale_coins_6");
    const std::int64_t before = coinsOnServer();
    buy(pack("sale_coins_1"));
    answerSheet(true);
    waitForOutcome();
    EXPECT_EQ(coinsOnServer(), before + 200'000);
    expectBalancedBooks();
}

}  // namespace
