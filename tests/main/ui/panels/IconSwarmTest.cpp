/*
 * Lets swarms of icons fly to their balances and compares what is booked with what is shown and
 * signalled. A swarm returns a group that tells of its first hit and of its completion, and the
 * tests rely on the booking being made before the first of these.
 */
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "support/RewardsTest.h"
#include "zel/data/RangeNumber.h"

namespace {

using IconSwarmTest = support::RewardsTest;

TEST_F(IconSwarmTest, OneCoinCarriesTheAmountAndTheGroupEndsWithItsNumber) {
    const auto& booked = bookings();
    std::string heard;
    // The amount is beyond 32 bits, so a narrower number on the way would show.
    const auto group = Gui::iconSwarm->coinSwarm({500, 300}, 5'000'000'000, 5'000'000'000);
    // The list is read at the moment of the hit, and its one entry proves that the booking came
    // first.
    group->signalFirstHit.add(listener.get(), [&] { heard += "hit after " + std::to_string(booked.size()); });
    group->signalComplete.add(listener.get(), [&] { heard += ", complete"; });

    program.strip("swarm-coins", 1.1, 12);
    EXPECT_TRUE(program.shows("5000000000"));
    EXPECT_EQ(heard, "hit after 1");
    EXPECT_EQ(coinsGained(), 5'000'000'000);
    program.run(1);
    EXPECT_EQ(heard, "hit after 1, complete");
    EXPECT_FALSE(program.shows("5000000000"));
}

TEST_F(IconSwarmTest, StarsAndGemsBookTheirOwnBalances) {
    const double xp = player().getXp()->get();
    const double gems = player().getGems()->get();
    int closings = 0;
    Gui::iconSwarm->signalCloseToBar.add(listener.get(), [&] { ++closings; });
    Gui::iconSwarm->starSwarm({300, 400}, 2);
    Gui::iconSwarm->starSwarm({600, 400}, 1, true);
    Gui::iconSwarm->gemSwarmPoint = Point{700, 30};
    Gui::iconSwarm->gemSwarm({400, 250}, 12);
    program.strip("swarm-stars", 1.3, 12);
    program.run(1);
    // Two stars and one star make 3. The three swarms give only two closing signals, and no coins
    // are touched.
    EXPECT_EQ(player().getXp()->get(), xp + 3);
    EXPECT_EQ(player().getGems()->get(), gems + 12);
    EXPECT_EQ(closings, 2);
    EXPECT_EQ(coinsGained(), 0);
}

TEST_F(IconSwarmTest, ClearingBooksWhatFliesOnceEvenFromALanding) {
    int completions = 0;
    const auto first = Gui::iconSwarm->coinSwarm({400, 200}, 100);
    // The group is cleared from within its own signal, with a second swarm of 11 just started.
    // Both must be booked at once, 100 and 11, and the later check shows that nothing is booked
    // twice.
    first->signalFirstHit.add(listener.get(), [] {
        Gui::iconSwarm->coinSwarm({400, 200}, 11);
        Gui::iconSwarm->clear();
    });
    first->signalComplete.add(listener.get(), [&] { ++completions; });
    program.run(0.65);
    EXPECT_EQ(coinsGained(), 111);
    program.run(1);
    EXPECT_EQ(coinsGained(), 111);
    EXPECT_EQ(completions, 1);
}

}  // namespace
