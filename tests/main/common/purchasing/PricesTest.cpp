/*
 * Checks which price text a pack shows: the store's own, else the one kept from an earlier run,
 * else one made in dollars. It also checks how often the store is asked. The store used here only
 * records requests, and a test replies for it through signalProducts or stays silent. Calling
 * start() again puts a new price component over the same storage, as the next run of the game
 * would.
 */
#include <gmock/gmock.h>

#include "main/common/purchasing/LocalizeComponent.h"
#include "platform/Loop.h"
#include "support/Backstage.h"

namespace {

using client::common::purchasing::LocalizeComponent;
using testing::ElementsAre;
using testing::IsEmpty;

// A store that notes what it is asked, and answers when the test says so.
struct PatientStore : platform::store::Billing {
    void findProducts(const std::vector<std::string>& ids) override { asked.push_back(base::text::join(ids, ",")); }

    std::vector<std::string> asked;
};

struct PricesTest : testing::Test, support::Backstage {
    PricesTest() { start(); }

    void start() {
        prices = create<LocalizeComponent>(*billing);
        prices->signalEmtpyPriceList.add(prices.get(), [this] { heard.push_back("all asked"); });
        prices->signalRetriesFail.add(prices.get(), [this] { heard.push_back("given up"); });
        prices->registerPrices({pack, boost});
    }
    static Sku sku(const char* id, StockKeepingUnit::Priority priority) {
        const Value record = Value::object({{"sku", id}, {"item_id", id}, {"price", 1234.5}});
        return std::make_shared<StockKeepingUnit>(record, priority);
    }

    const Sku pack = sku("pack", StockKeepingUnit::Priority::FIRST);
    // Its id sorts before "pack", so a request that reads "pack,a_boost" shows that the order is
    // not alphabetical.
    const Sku boost = sku("a_boost", StockKeepingUnit::Priority::SECOND);
    const std::shared_ptr<PatientStore> billing = create<PatientStore>();
    std::shared_ptr<LocalizeComponent> prices;
    std::vector<std::string> heard;
};

TEST_F(PricesTest, AreTheStoresOrThoseOfTheLastRunOrDollars) {
    EXPECT_THAT(prices->getFormattedPrice(*pack), testing::StartsWith("$1,234.50"));
    // A pack that was not registered gets the bare number and currency, with no sign or grouping.
    EXPECT_EQ(prices->getFormattedPrice(*sku("never registered", StockKeepingUnit::Priority::FIRST)), "1234.5USD");
    prices->loadPriceList();
    billing->signalProducts.dispatch({{.id = "pack", .price = "1 234,50 €"}});
    EXPECT_EQ(prices->getFormattedPrice(*pack), "1 234,50 €");
    start();
    EXPECT_EQ(prices->getFormattedPrice(*pack), "1 234,50 €");
    // Cut off, an array, a plain number: whatever is stored in place of the expected object, the
    // price falls back to dollars.
    for (const char* damaged : {"{\"pack\":", "[1]", "7"}) {
        store.getData("ItemBuyerCachePrice")->set(damaged);
        start();
        EXPECT_THAT(prices->getFormattedPrice(*pack), testing::StartsWith("$1,234.50")) << damaged;
    }
}

TEST_F(PricesTest, WhatTheStoreLeavesOutIsAskedForOnceMore) {
    prices->loadPriceList();
    billing->signalProducts.dispatch({{.id = "pack", .price = "1 €"}});
    EXPECT_THAT(heard, IsEmpty());
    // The second reply is empty too, yet no third request follows: the search ends with "all
    // asked".
    billing->signalProducts.dispatch({});
    EXPECT_THAT(billing->asked, ElementsAre("pack,a_boost", "a_boost"));
    EXPECT_THAT(heard, ElementsAre("all asked"));
}

TEST_F(PricesTest, ASilentStoreIsGivenUp) {
    prices->loadPriceList();
    // Three requests go out within 8.9 seconds, and the end is announced between 8.9 and 9.1. A
    // paused component then sends nothing, so the count stays at 3.
    platform::Loop::step(8900ms);
    EXPECT_EQ(billing->asked.size(), 3);
    EXPECT_THAT(heard, IsEmpty());
    platform::Loop::step(200ms);
    EXPECT_THAT(heard, ElementsAre("given up"));
    prices->setPaused(true);  // somebody buys
    prices->loadPriceList();
    EXPECT_EQ(billing->asked.size(), 3);
}

}  // namespace
