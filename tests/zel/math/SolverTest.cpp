/*
 * Checks the curve builders by evaluating the returned functions at their given points and
 * comparing their slopes there.
 */
#include "zel/math/Solver.h"

#include <gtest/gtest.h>

namespace {

using zel::math::Curve;
using zel::math::Solver;

// Central difference over 2e-4, close enough for the 1e-6 that the tests allow.
double slope(const Curve& curve, double t) {
    return (curve(t + 1e-4) - curve(t - 1e-4)) / 2e-4;
}

TEST(Solver, CurvesRunThroughTheirPointsWithTheirSlopes) {
    EXPECT_DOUBLE_EQ(Solver::getCubic(0, 0, 0, 1, 1, 0)(0.5), 0.5);

    const Curve cubic = Solver::getCubic(2, 5, -1, 4, 9, 3);
    EXPECT_NEAR(cubic(2), 5, 1e-12);
    EXPECT_NEAR(cubic(4), 9, 1e-12);
    EXPECT_NEAR(slope(cubic, 2), -1, 1e-6);
    EXPECT_NEAR(slope(cubic, 4), 3, 1e-6);

    const Curve quad = Solver::getQuad(1, 2, 3, 8, 1.5, 0.5);
    EXPECT_NEAR(quad(1), 2, 1e-12);
    EXPECT_NEAR(quad(3), 8, 1e-12);
    EXPECT_NEAR(slope(quad, 1.5), 0.5, 1e-6);

    EXPECT_DOUBLE_EQ(Solver::getLinear(1, 2, 3)(2), 5);
    EXPECT_DOUBLE_EQ(Solver::getLinear2(1, 2, 3, 8)(2), 5);
}

TEST(Solver, ElasticSwingsIntoItsEnd) {
    const Curve curve = Solver::getElastic(1, 0, 3, 10, 0.15, 2, 9);
    // The swing starts its amplitude of 2 below the end value 10.
    EXPECT_NEAR(curve(1), 8, 1e-12);
    // 0.15 of the 2 units from 1 to 3 is a progress of 0.075, half of the period 0.15; the swing
    // has faded by 2 to the power -0.675, which gives about 11.25.
    EXPECT_NEAR(curve(1.15), 10 + 2 * std::exp2(-9 * 0.075), 1e-9);  // half a period on, above the end
    EXPECT_NEAR(curve(3), 10, 2.0 / 512);
}

}  // namespace
