/*
 * Steps tweens through chosen spans of time and checks their value, their completion and the time
 * a tick hands back unused.
 */
#include "zel/anim/GameTween.h"

#include <gtest/gtest.h>

namespace {

using zel::anim::GameTween;
using zel::tween::TweenFcn;

TEST(GameTween, RunsToItsEndAndHandsOnTheTimeLeft) {
    // The second number is the change, not the end: halfway, inQuad gives 0.25, so 10 + 0.25 * 20
    // is 15, and the end is 30.
    GameTween tween(10, 20, 1, TweenFcn::inQuad);
    EXPECT_EQ(tween.tick(0.5), 0);
    EXPECT_DOUBLE_EQ(tween.getValue(), 15);
    EXPECT_NEAR(tween.tick(0.7), 0.2, 1e-12);
    EXPECT_TRUE(tween.isComplete());
    EXPECT_EQ(tween.getValue(), 30);
    EXPECT_EQ(tween.tick(0.25), 0.25);
}

TEST(GameTween, WaitsOutItsDelay) {
    GameTween tween = GameTween::fromTo(3, 1);
    tween.setDelay(0.5);
    EXPECT_DOUBLE_EQ(tween.getRemainingTime(), 1.5);
    tween.tick(0.25);
    EXPECT_EQ(tween.getValue(), 3);
    // 0.25 of this ends the delay and 0.5 is left, halfway from 3 to 1.
    tween.tick(0.75);
    EXPECT_EQ(tween.getValue(), 2);
}

TEST(GameTween, TurnsBackAndCancels) {
    GameTween tween(0, 1);
    tween.tick(0.5);
    tween.reverse();
    // Reversing starts the way back at the far end, not at the value reached.
    EXPECT_EQ(tween.getValue(), 1);
    tween.tick(2);
    EXPECT_EQ(tween.getValue(), 0);
    tween.cancel();
    EXPECT_EQ(tween.getValue(), 1);
    EXPECT_FALSE(tween.isComplete());
}

TEST(GameTween, WithoutADurationStandsAtItsEnd) {
    GameTween tween(4, 2, 0);
    EXPECT_EQ(tween.getValue(), 6);
    EXPECT_EQ(tween.tick(0.1), 0.1);
}

}  // namespace
