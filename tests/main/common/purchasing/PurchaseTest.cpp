// A purchase through the running program, the store's sheet and the game server. What was paid arrives, once.
#include <gmock/gmock.h>

#include "main/common/purchasing/IPurchaseController.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "support/Holdings.h"
#include "support/Program.h"

namespace {

using platform::window::PointerEvent;
using server::Fault;

constexpr const char* RECEIPTS = "callbacks/google_payments.php";

struct PurchaseTest : testing::Test {
    static Sku pack(const std::string& sku) {
        for (const auto& each : Core::coinPurchaseManager->getStorePricePoints()) {
            if (each->sku == sku) return each;
        }
        return nullptr;
    }

    void buy(const Sku& sku) {
        outcome.clear();
        Core::injector->getInstance<IPurchaseController>()
            .purchase(sku, cancel, "test")
            .then(buyer.get(), [this](bool) { outcome = "bought"; })
            .otherwise(buyer.get(), [this] { outcome = "not bought"; });
    }
    bool hasSheet() const { return program.stage->overlays().front() != nullptr; }
    void answerSheet(bool accept) {
        program.waitUntil([this] { return hasSheet(); }, "the store's sheet");
        const double width = program.stage->width();
        const double height = program.stage->height();
        const double scale = std::min(width / 1280, height / 720);
        const Point place{width / 2 + (accept ? 146 : -146) * scale, height / 2 + 136 * scale};
        program.stage->sendPointer({PointerEvent::DOWN, place, 1});
        program.stage->sendPointer({PointerEvent::UP, place, 1});
        EXPECT_FALSE(hasSheet());
    }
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
    program.waitUntil([] { return Core::buyer->getFormattedPrice(*pack("coins_3")) == "$9.99"; }, "the store's price");
    buy(pack("coins_3"));
    program.waitUntil([this] { return hasSheet(); }, "the store's sheet");
    program.run(0.5);
    program.shoot("purchase-sheet");
    answerSheet(true);
    program.strip("purchase-coins", 4);
    waitForOutcome();
    EXPECT_EQ(outcome, "bought");
    EXPECT_EQ(coinsOnServer(), before + 600'000);
    expectBalancedBooks();
    EXPECT_TRUE(support::Holding::player().isPayingUser());
    buy(pack("coins_3"));  // it has been consumed
    answerSheet(true);
    waitForOutcome();
    EXPECT_EQ(outcome, "bought");
    expectBalancedBooks();
}

TEST_F(PurchaseTest, WhateverGoesWrongThePlayerGoesOn) {
    const struct {
        const char* what;
        std::function<void()> trouble;
        const char* tap;  // what he is asked, after the sheet
        const char* outcome;
        int packs;
    } cases[] = {
        {"he changes his mind", nullptr, "", "not bought", 0},
        {"the store's answer is lost",
         [this] {
             program.server.faults().add({Fault::Kind::DROP, "store/buy"});
         },
         "", "bought", 1},
        {"the store can't consume it",
         [this] {
             program.server.faults().add({Fault::Kind::RESET, "store/consume", -1});
         },
         "", "bought", 1},
    };
    program.launch();
    for (const auto& c : cases) {
        SCOPED_TRACE(c.what);
        const std::int64_t before = coinsOnServer();
        if (c.trouble) c.trouble();
        buy(pack("coins_1"));
        answerSheet(c.trouble != nullptr);
        if (*c.tap) {
            program.waitFor(c.tap);
            program.server.faults().clear();
            program.tap(c.tap);
        }
        waitForOutcome();
        EXPECT_EQ(outcome, c.outcome);
        EXPECT_EQ(coinsOnServer(), before + c.packs * 100'000);
        expectBalancedBooks();
        program.server.faults().clear();
    }
}

TEST_F(PurchaseTest, AnOrderOutlastsTheProgramWhereverItEnds) {
    const struct {
        const char* page;
        Fault::Kind fault;
    } cases[] = {
        {"store/buy", Fault::Kind::DROP},     // paid, and the game does not know
        {"store/finish", Fault::Kind::LOSE},  // the store still holds it
        {RECEIPTS, Fault::Kind::LOSE},        // the game server does not know
        {RECEIPTS, Fault::Kind::DROP},        // it has paid out, and the game does not know
    };
    program.launch();
    for (const auto& c : cases) {
        SCOPED_TRACE(std::string(c.page) + " " + std::to_string(int(c.fault)));
        const std::int64_t before = coinsOnServer();
        program.server.faults().add({c.fault, c.page, -1});
        buy(pack("coins_2"));
        answerSheet(true);
        program.run(1);
        program.end();
        program.server.faults().clear();
        program.launch();
        program.run(5);
        program.waitForNoDialog();
        program.run(3);
        EXPECT_EQ(coinsOnServer(), before + 275'000);
        expectBalancedBooks();
    }
}

}  // namespace
