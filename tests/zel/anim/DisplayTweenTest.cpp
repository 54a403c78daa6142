/*
 * Ticks tweens by fixed times and checks the nodes after each step: that one display tween leads
 * several properties at their own pace, and that a crossfade shows both nodes only while it runs.
 */
#include "zel/anim/DisplayTween.h"

#include <gtest/gtest.h>

#include "zel/anim/CrossfadeTween.h"
#include "zel/gpustage/s2d/Display2d.h"

namespace {

using zel::anim::CrossfadeTween;
using zel::anim::DisplayTween;
using zel::anim::GameTween;
using zel::gpustage::s2d::Display2d;

TEST(DisplayTweenTest, DrivesEachPropertyByItsOwnTween) {
    const auto node = base::create<Display2d>();
    DisplayTween tween(node);
    EXPECT_TRUE(tween.isComplete());
    tween.setAlphaTween(GameTween::fromTo(1, 0, 2));
    tween.setXTween(GameTween::fromTo(10, 20, 1));
    tween.setAngleTween(GameTween::fromTo(0, 3, 3));
    // A tween puts its first value on the node at once, before any tick.
    EXPECT_EQ(node->x(), 10);
    tween.setDelay(1);
    tween.tick(1);
    EXPECT_EQ(node->x(), 10);
    // The delay used up the first tick. Half a second now gives x 10 + 10 / 2, alpha 1 - 0.5 / 2
    // and angle 3 * 0.5 / 3.
    tween.tick(0.5);
    EXPECT_EQ(node->x(), 15);
    EXPECT_EQ(node->getColor()->a, 0.75);
    EXPECT_EQ(node->getAngle(), 0.5);
    EXPECT_EQ(node->getScaleX(), 1);
    tween.tick(0.5);
    EXPECT_TRUE(tween.isComplete());  // the x tween is the first
    tween.setXTween(std::nullopt);
    EXPECT_FALSE(tween.isComplete());
    tween.tick(1);
    EXPECT_EQ(node->getColor()->a, 0);
    EXPECT_EQ(node->x(), 20);
}

TEST(CrossfadeTweenTest, HidesWhatIsCovered) {
    const auto below = base::create<Display2d>();
    const auto above = base::create<Display2d>();
    CrossfadeTween fade(below, above);
    EXPECT_FALSE(above->getVisible());
    fade.fadeTo(1, 0.5);
    fade.tick(0.25);
    EXPECT_TRUE(below->getVisible() && above->getVisible());
    EXPECT_EQ(above->getColor()->a, 0.5);
    fade.tick(0.25);
    EXPECT_FALSE(below->getVisible());
    fade.fadeTo(0, 0);
    EXPECT_FALSE(below->getVisible());
    // Even a fade of no length waits for a tick, and one of 0 is enough.
    fade.tick(0);
    EXPECT_TRUE(below->getVisible());
    EXPECT_FALSE(above->getVisible());
}

}  // namespace
