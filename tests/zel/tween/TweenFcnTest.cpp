/*
 * Compares each listed easing curve with known values at a quarter and half of its run and
 * requires it to start at 0 and end at 1.
 */
#include "zel/tween/TweenFcn.h"

#include <gtest/gtest.h>

namespace {

using zel::tween::TweenFcn;
using zel::tween::TweenFunction;

TEST(TweenFcn, EveryCurveRunsFromZeroToOneThroughItsOwnMiddle) {
    // The values can be worked out by hand: inQuad at 0.25 is 0.25 squared, 0.0625. The two back
    // curves leave the range from 0 to 1, and inOutExpo misses 0.5 slightly at half.
    const struct {
        const char* name;
        TweenFunction curve;
        double atQuarter, atHalf;
    } curves[] = {
        {"linear", TweenFcn::linear, 0.25, 0.5},
        {"inSine", TweenFcn::inSine, 0.0761205, 0.2928932},
        {"outSine", TweenFcn::outSine, 0.3826834, 0.7071068},
        {"easeOutSine", TweenFcn::easeOutSine, 0.3826834, 0.7071068},
        {"inOutSine", TweenFcn::inOutSine, 0.1464466, 0.5},
        {"inQuad", TweenFcn::inQuad, 0.0625, 0.25},
        {"outQuad", TweenFcn::outQuad, 0.4375, 0.75},
        {"inOutQuad", TweenFcn::inOutQuad, 0.125, 0.5},
        {"outCubic", TweenFcn::outCubic, 0.578125, 0.875},
        {"inQuint", TweenFcn::inQuint, 0.0009766, 0.03125},
        {"outQuint", TweenFcn::outQuint, 0.7626953, 0.96875},
        {"inOutQuint", TweenFcn::inOutQuint, 0.015625, 0.5},
        {"inExpo", TweenFcn::inExpo, 0.0055243, 0.03125},
        {"outExpo", TweenFcn::outExpo, 0.8232233, 0.96875},
        {"easeOutExpo", TweenFcn::easeOutExpo, 0.8240465, 0.9697188},
        {"inOutExpo", TweenFcn::inOutExpo, 0.015125, 0.50025},
        {"inBack", TweenFcn::inBack, -0.0641365, -0.0876975},
        {"outBack", TweenFcn::outBack, 0.8174097, 1.0876975},
        {"outBounce", TweenFcn::outBounce, 0.4726563, 0.765625},
    };
    for (const auto& [name, curve, atQuarter, atHalf] : curves) {
        // Much tighter than in the middle, where the expected values are rounded to seven places.
        // A bare 2^(10(t-1)) would give about 0.00098 at 0, so an exponential curve has to meet
        // its ends exactly.
        EXPECT_NEAR(curve(0), 0, 1e-12) << name;
        EXPECT_NEAR(curve(0.25), atQuarter, 1e-7) << name;
        EXPECT_NEAR(curve(0.5), atHalf, 1e-7) << name;
        EXPECT_NEAR(curve(1), 1, 1e-12) << name;
    }
}

}  // namespace
