/*
 * Drives the coin fountain overlay inside the running program and checks that a sum handed to it
 * reaches the player's balance in full and once, however the fountain ends. The tests throw coins,
 * let program time pass, interrupt or wait, then compare coinsGained() with what was asked for.
 * Overlay, sounds, events and the cookie are reached through the globals in Gui and Core, so the
 * program set up by RewardsTest has to be running first. Many checks hold only at the moment they
 * are made, since the time run before them decides how many coins are out.
 */
#include <pugixml.hpp>

#include "machine/fountain/CoinFountainEvent.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "main/app/RtAppMain.h"
#include "main/managers/sound/SFXEngine.h"
#include "support/RewardsTest.h"
#include "zel/data/Cookie.h"

namespace machine::fountain {
namespace {

class CoinFountainTest : public support::RewardsTest {
protected:
    // Looks the overlay up afresh at each call, because a restart clears the global. It must not
    // be called between that and the next log-in.
    static MachineFountainOverlay& fountain() { return *Gui::fountainOverlay; }
    static bool isPlaying(const std::string& sound) {
        return std::ranges::any_of(Core::sfxEngine->itemList(),
                                   [&](const auto& item) { return item->soundID == "vq.sfx::" + sound; });
    }
    void letItEnd() {
        // Either condition alone can be met too early: a delayed spawn has an amount remaining but
        // no coins yet, and coins worth 0 still fly when there is nothing left to book.
        program.waitUntil([] { return fountain().amountRemaining() == 0 && fountain().getItemCount() == 0; },
                          "its end");
    }
};

TEST_F(CoinFountainTest, CoinsBounceRestAndFlyHomeWithTheirShares) {
    const auto& booked = bookings();
    int completions = 0;
    fountain().signalCountupComplete.add(listener.get(), [&] { ++completions; });

    fountain().spawnCoinsForTimePeriod(5.9, 1001);
    program.strip("fountain-spray", 1.6, 12);
    EXPECT_TRUE(isPlaying("CoinEmitS"));
    EXPECT_TRUE(isPlaying("CoinFountainCheerS"));
    program.run(2.5);
    program.shoot("fountain");
    program.run(3.8);
    EXPECT_EQ(fountain().getItemCount(), 25);
    EXPECT_FALSE(isPlaying("CoinEmitS"));
    EXPECT_TRUE(booked.empty());

    program.strip("fountain-home", 0.9, 12);
    letItEnd();
    EXPECT_EQ(booked.size(), 25u);
    // 1001 over 25 coins is 40 each with 1 left over, so 24 coins bring 40 and one brings 41.
    EXPECT_EQ(std::ranges::count(booked, 40), 24);
    EXPECT_EQ(coinsGained(), 1001);
    EXPECT_EQ(completions, 1);
}

TEST_F(CoinFountainTest, EveryWayOutBooksTheAmountExactlyOnce) {
    // Too large for 32 bits, and no multiple of the 40 coins: 40 * 1,250,000,000 leaves 3 to hand
    // out.
    constexpr std::int64_t AMOUNT = 50'000'000'003;
    const struct {
        const char* name;
        std::function<void()> interrupt;
        bool isAllBookedAtOnce = false;
    } ways[] = {
        {"left alone", [] {}},
        {"stopped", [] { fountain().stopFountain(false); }},
        {"sent home", [] { fountain().stopFountain(true); }},
        {"counted up", [] { fountain().stopFountain(true, true); }, true},
        {"counted up twice", [] { fountain().stopFountain(false, true), fountain().stopFountain(true, true); }, true},
        {"aborted", [] { fountain().abort(); }},
        {"replaced", [] { fountain().spawnCoins(3, 0, {.instaAutoFly = true}); }},
        {"joined by no coins", [] { fountain().spawnCoins(0, 0); }},
        {"hidden", [] { fountain().setVisible(false); }},
        {"stopped by the first arrival",
         [this] {
             // Stops the fountain from inside the booking of a coin, so the remainder is booked
             // while that arrival is still being handled.
             player().getCoins()->signalUpdated().addOnce(listener.get(), [] { fountain().stopFountain(true, true); });
         }},
    };
    for (const auto& way : ways) {
        SCOPED_TRACE(way.name);
        const std::int64_t before = coinsGained();
        fountain().spawnCoins(40, AMOUNT, {.settings = {.secondsPerCoin = 0.02}});
        // At 0.02 seconds a coin, 40 coins need 0.8 seconds, so the interruption finds some in the
        // air and some not yet thrown.
        program.run(0.5);
        way.interrupt();
        // Checks both directions: ways marked true must have booked everything by now, and the
        // others must still have something to book.
        EXPECT_EQ(coinsGained() - before == AMOUNT, way.isAllBookedAtOnce);
        letItEnd();
        EXPECT_EQ(coinsGained() - before, AMOUNT);
        EXPECT_FALSE(isPlaying("CoinEmitS"));
    }
}

TEST_F(CoinFountainTest, OddRequestsHoldNothingBack) {
    // There is no coin to carry the 70, so it has to be booked before the dispatch returns.
    Core::eventBus->dispatchEvent(CoinFountainEvent(CoinFountainEvent::SPAWN_COINS, 0, 70));
    EXPECT_EQ(coinsGained(), 70);
    EXPECT_FALSE(isPlaying("CoinEmitS"));

    pugi::xml_document xml;
    xml.load_string(
        "<Fountain><CoinsPerSecond>0</CoinsPerSecond><CoinScale>0</CoinScale>"
        "<CoinFountainCenterOffsetX>left</CoinFountainCenterOffsetX></Fountain>");
    // With 3 to share among 8 coins some carry nothing, yet all 8 must appear. The zero rate, the
    // zero scale and the offset that is no number may not prevent that.
    fountain().spawnCoins(8, 3, {.delay = 0.5, .settings = FountainSettings::fromXml(xml.first_child())});
    program.run(0.4);
    EXPECT_EQ(fountain().getItemCount(), 0);
    program.run(0.2);
    EXPECT_EQ(fountain().getItemCount(), 8);
    letItEnd();
    EXPECT_EQ(coinsGained(), 73);
}

TEST_F(CoinFountainTest, CoinsOfAnySizeStayOnTheScreenAndLandOnTheIcon) {
    for (const double scale : {0.5, 1.5}) {
        const auto coin = fountain().emitCustomCoinItem(1, {700, 200}, {25, -5}, scale);
        const Display2d& picture = *coin->getDisplay();
        program.run(MachineFountainItem::PHYSICS_LIFE - 0.1);
        EXPECT_TRUE((Rectangle{0, 0, Core::screenWidth, Core::screenHeight}.contains(picture.getPosition())));
        EXPECT_NEAR(picture.y(), Core::screenHeight, 14.5 * scale);
        program.run(0.7);
        EXPECT_TRUE(coin->isComplete());
        EXPECT_NEAR(picture.x(), COIN_ICON.x, 0.01);
        EXPECT_NEAR(picture.y(), COIN_ICON.y, 0.01);
    }
}

TEST_F(CoinFountainTest, CoinsOverTheCapGoHomeAndTheCapIsRemembered) {
    const auto cookie = Core::cookie->getData("coinFountainMaxCoinsCookie");
    // The cap is the mean of the stored list, (20 + 18 + 16) / 3 = 18. Without a usable number it
    // is 20, and it goes no higher than 100.
    const std::pair<const char*, double> stored[] = {
        {R"({"maxCoins":[20,18,16]})", 18}, {R"({"maxCoins":[]})", 20}, {R"({"maxCoins":["a"]})", 20}, {"{damaged", 20},
        {R"({"maxCoins":[1e9]})", 100},
    };
    for (const auto& [text, expected] : stored) {
        cookie->set(text);
        CoinCap cap(cookie);
        cap.load();
        EXPECT_EQ(cap.maxCoins(), expected) << text;
    }

    cookie->set(R"({"maxCoins":[10,10,10,10,10,10,10,10,20,20]})");
    // The stored mean is (8 * 10 + 2 * 20) / 10 = 12, so of 30 coins worth 1 each, 18 are over the
    // cap and go home early.
    fountain().spawnCoins(30, 30, {.settings = {.secondsPerCoin = 0}});
    program.run(1);
    EXPECT_EQ(coinsGained(), 18);
    letItEnd();
    // The oldest entry has made way for the cap just used, which keeps the list at ten.
    EXPECT_EQ(cookie->get().text(), R"({"maxCoins":[10,10,10,10,10,10,10,20,20,12]})");
}

TEST_F(CoinFountainTest, ARestartLeavesNothingBehindEvenFromAnArrival) {
    // The restart is asked for while the overlay it removes is still handling an arrival.
    player().getCoins()->signalUpdated().addOnce(listener.get(), [] { Core::app->restart(); });
    fountain().spawnCoins(30, 300, {.instaAutoFly = true});
    program.waitUntil([] { return !Gui::fountainOverlay; }, "the restart");
    program.waitUntil([] { return Core::app->isPreloaded(); }, "the next log-in");
    program.waitForNoDialog();
    program.run(1);
    EXPECT_FALSE(isPlaying("CoinEmitS"));
    EXPECT_EQ(player().getCoins()->get(), program.server.player().coins);

    fountain().spawnCoins(5, 5);
    program.run(1);
    program.look();  // its coins have pictures again
}

}  // namespace
}  // namespace machine::fountain
