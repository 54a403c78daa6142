/*
 * Feeds price lists written as JSON to the managers of coin packs and mystery packs, with no
 * launched program, and checks which packs come out and in what order. Packs are recognised by
 * their sku. The fixture supplies the clock against which a sale expires, and a test steps the
 * loop to bring that moment about.
 */
#include <gmock/gmock.h>

#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/common/purchasing/managers/MysteryPrizePackManager.h"
#include "main/common/time/TimeManager.h"
#include "platform/Loop.h"
#include "support/Backstage.h"

namespace {

using support::json;
using testing::ElementsAre;

struct GoodsTest : testing::Test, support::Backstage {
    GoodsTest() {
        // Members are built before this body runs, so the coin manager already exists when the
        // clock is put in place. The clock serves what the manager does afterwards.
        Core::timeManager = &time;
        time.updateTimeFromServer(Seconds(SERVER_TIME));
    }

    std::vector<std::string> inShop() const {
        std::vector<std::string> ids;
        for (const auto& pack : coins->getStorePricePoints()) ids.push_back(pack->sku);
        return ids;
    }

    TimeManager time;
    const std::shared_ptr<CoinPurchaseManager> coins = create<CoinPurchaseManager>();
};

TEST_F(GoodsTest, TheShopShowsTheSaleThatRunsOrTheLargestPackFirst) {
    const Value vars = json(R"({
        "pricePoints": [{"sku": "small", "cr": 1}, {"sku": "large", "cr": 5000000000}, {"sku": "medium", "cr": 20}],
        "sale": {"id": 1, "expiry": 1700000060, "replacement_price_points": [{"sku": "special"}]},
        "psale": {"id": 2, "replacement_price_points": [{"sku": "periodic"}]}})");
    coins->reset(vars);
    EXPECT_THAT(inShop(), ElementsAre("special"));
    int expired = 0;
    coins->getCurrentSale()->expireSignal.add(coins.get(), [&] { ++expired; });
    // This minute reaches the sale's expiry. The signal has to come once, and the periodic sale,
    // which names no expiry, takes over the shop.
    platform::Loop::step(1min);
    EXPECT_EQ(expired, 1);
    EXPECT_THAT(inShop(), ElementsAre("periodic"));

    // A sale with an empty list empties the shop. One past its expiry, one with id 0 and one with
    // no list leave the ordinary packs, largest first; the 5000000000 coins of the largest do not
    // fit into 32 bits.
    const struct {
        const char* sale;
        std::vector<std::string> shown;
    } cases[] = {{R"({"id": 3, "replacement_price_points": []})", {}},
                 {R"({"id": 4, "expiry": 1699999999, "replacement_price_points": [{"sku": "late"}]})",
                  {"large", "medium", "small"}},
                 {R"({"id": 0, "replacement_price_points": [{"sku": "none"}]})", {"large", "medium", "small"}},
                 {R"({"id": 5})", {"large", "medium", "small"}}};
    for (const auto& c : cases) {
        coins->resetSale(json(c.sale));
        EXPECT_EQ(inShop(), c.shown) << c.sale;
    }
}

TEST_F(GoodsTest, AMysteryPackIsThatOfItsMachineAndTierAndShowsTheCommonPrice) {
    MysteryPrizePackManager packs;
    packs.reset(json(R"({"prizePackIAPs": [
        {"sku": "common", "machine_id": 66, "tier": 1, "prizes": 3},
        {"sku": "first", "machine_id": 7, "tier": 1, "prizes": 3},
        {"sku": "second", "machine_id": 7, "tier": 1, "prizes": 3},
        {"sku": "other", "machine_id": 7, "tier": 2, "prizes": 3}]})"));
    // Machine, tier and number of prizes must all match, and of two equal packs the earlier in the
    // list wins.
    EXPECT_EQ(packs.getMPPIAppPP(7, 1, 3)->sku, "first");
    EXPECT_EQ(packs.getMPPIAppPP(7, 1, 5), nullptr);
    EXPECT_EQ(packs.getMPPIAppPPForMachine(7, 1).size(), 2);
    EXPECT_EQ(packs.loadDfltMPPPricePointData(1, 3)->sku, "common");
}

}  // namespace
