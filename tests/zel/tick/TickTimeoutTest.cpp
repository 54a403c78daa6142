/*
 * Checks when delayed calls run as time is fed in by hand, and what happens when a call changes or
 * destroys the list it runs from.
 */
#include "zel/tick/TickTimeout.h"

#include <gtest/gtest.h>

namespace {

using zel::tick::TickTimeout;

struct Owner : base::Object {
    void noteH(const std::string& call) { calls += call; }

    std::string calls;
};

struct TickTimeoutTest : testing::Test {
    std::shared_ptr<Owner> owner = base::create<Owner>();
    std::unique_ptr<TickTimeout> timeouts = std::make_unique<TickTimeout>();

    void note(double delay, const char* call) { timeouts->add(delay, owner.get(), &Owner::noteH, std::string(call)); }
};

TEST_F(TickTimeoutTest, CallsOnceTheDelayIsExceededInOrderOfArrival) {
    note(0.5, "a");
    note(0.25, "b");
    note(0.5, "c");
    // After 0.5 in all, b's 0.25 is exceeded but the 0.5 of a and c is just reached; they run at
    // 0.75.
    timeouts->tick(0.25);
    timeouts->tick(0.25);
    EXPECT_EQ(owner->calls, "b");
    timeouts->tick(0.25);
    timeouts->tick(1);
    EXPECT_EQ(owner->calls, "bac");
}

TEST_F(TickTimeoutTest, WhatACallAddsHasTheRunningTickBehindIt) {
    timeouts->add(0, owner.get(), [this] {
        // The 0.5 of this tick counts already: 0.25 is due at once, 0.75 when the total reaches 1.
        note(0.25, "soon");
        note(0.75, "later");
    });
    timeouts->tick(0.5);
    EXPECT_EQ(owner->calls, "soon");
    timeouts->tick(0.5);
    EXPECT_EQ(owner->calls, "soonlater");
}

TEST_F(TickTimeoutTest, CallsMayClearTheListAndEndTheirOwner) {
    timeouts->add(0, owner.get(), [this] {
        timeouts->clearTimeOuts();
        note(1, "new");
    });
    note(0, "old");
    timeouts->tick(0.5);
    EXPECT_EQ(owner->calls, "");
    timeouts->tick(2);
    EXPECT_EQ(owner->calls, "new");

    // Destroys the list inside its own tick, which must then stop without touching it or the next
    // entry.
    timeouts->add(0, owner.get(), [this] { timeouts.reset(); });
    note(0, "after the end");
    timeouts->tick(0.5);
    EXPECT_EQ(owner->calls, "new");
}

TEST_F(TickTimeoutTest, ACallEndsWithItsObject) {
    bool called = false;
    timeouts->add(0, owner.get(), [&] { called = true; });
    // Drops the last reference while the call still waits.
    owner.reset();
    timeouts->tick(1);
    EXPECT_FALSE(called);
}

}  // namespace
