/*
 * Checks when the continuations of a promise run, and when they do not. A test settles a Deferred
 * inside Gate::enter, which stands for one event, and the handlers run once that event is over. A
 * handler is tied to an object, here a Shop, which records what it was told.
 */
#include "rigwork/Promise.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

namespace {

using base::Gate;
using rigwork::Deferred;

struct Shop : base::Object {
    void boughtH(int coins) { told.push_back("bought " + std::to_string(coins)); }
    void refusedH(const base::Value& error) { told.push_back("refused " + error.text()); }
    std::vector<std::string> told;
};

struct PromiseTest : testing::Test {
    std::shared_ptr<Shop> shop = base::create<Shop>();
    Deferred<int> coins;
};

TEST_F(PromiseTest, SettlesOnceAndTellsAfterTheCurrentEvent) {
    coins.promise().then(shop.get(), &Shop::boughtH).otherwise(shop.get(), &Shop::refusedH);
    Gate::enter([&] {
        coins.resolve(5);
        coins.resolve(6);
        coins.reject("late");
        // The promise is settled by now, but its handlers wait for the end of this lambda. The
        // second value and the late failure are ignored.
        EXPECT_TRUE(shop->told.empty());
    });
    // A handler that is added after the promise has settled still gets the first value: 5 + 100
    // gives 105.
    Gate::enter([&] { coins.promise().then(shop.get(), [&](int again) { shop->boughtH(again + 100); }); });
    EXPECT_EQ(shop->told, (std::vector<std::string>{"bought 5", "bought 105"}));
}

TEST_F(PromiseTest, ChainsWaitForPromisesAndPassFailuresOn) {
    Deferred<std::string> receipt;
    const auto chain = [&](const Deferred<int>& first) {
        // The first step returns a promise, so the next waits for the receipt and gets its text:
        // "four" has 4 letters, hence "bought 4". A failure skips all three steps and arrives at
        // the last line.
        first.promise()
            .then(shop.get(), [&](int) { return receipt.promise(); })
            .then(shop.get(), [&](const std::string& text) { return text.size(); })
            .then(shop.get(), [&](std::size_t size) { shop->boughtH(static_cast<int>(size)); })
            .otherwise(shop.get(), &Shop::refusedH);
    };
    Deferred<int> failing;
    chain(coins);
    chain(failing);
    Gate::enter([&] { coins.resolve(1); });
    EXPECT_TRUE(shop->told.empty());
    Gate::enter([&] {
        receipt.resolve("four");
        failing.reject("no money");
    });
    EXPECT_THAT(shop->told, testing::UnorderedElementsAre("bought 4", "refused no money"));
}

TEST_F(PromiseTest, ContinuationsEndWithTheirObjectAndWithARestart) {
    auto other = base::create<Shop>();
    bool called = false;
    coins.promise().then(other.get(), [&] { called = true; });
    coins.promise().then(shop.get(), &Shop::boughtH);
    other.reset();
    Gate::enter([&] {
        coins.resolve(1);
        // boughtH is already waiting for its turn here and is thrown away with the rest. The
        // handler of other needs no such help, as its object has ended before.
        Gate::dropWaiting();
    });
    EXPECT_FALSE(called);
    EXPECT_TRUE(shop->told.empty());
}

}  // namespace
