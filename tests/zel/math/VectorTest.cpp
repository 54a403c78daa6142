/*
 * Checks vector arithmetic, polar conversion and the cutting of lines by polygons on small figures
 * whose results can be worked out by hand.
 */
#include <gtest/gtest.h>

#include <numbers>

#include "zel/math/IntersectionHelper.h"
#include "zel/math/Polar.h"
#include "zel/math/Vector2d.h"

namespace {

using namespace zel::math;

TEST(Vector2d, ChangesItselfAndChains) {
    Vector2d v(3, 4);
    EXPECT_EQ(v.length(), 5);
    // clone() keeps v itself at (3, 4) for the checks after it; the copy goes to (4, 5), (8, 15)
    // and (6, 10).
    EXPECT_EQ(v.clone().translateC(1, 1).scaleXY(2, 3).subtract({2, 5}), Vector2d(6, 10));
    EXPECT_EQ(v.distance({0, 8}), 5);
    EXPECT_EQ(Vector2d(2, 3).proj({10, 0}), Vector2d(2, 0));
    EXPECT_EQ(Vector2d(2, 3).projN({0, 1}), Vector2d(0, 3));
    EXPECT_EQ(Vector2d(1, 0).cross({0, 1}), 1);
    // (3, 4) becomes (0.6, 0.8), and the quarter turn makes that (-0.8, 0.6).
    v.normalise().rotate(std::numbers::pi / 2);
    EXPECT_NEAR(v.x, -0.8, 1e-12);
    EXPECT_NEAR(v.y, 0.6, 1e-12);
    EXPECT_EQ(Vector2d(0.5, -2).toString(), "[0.5,-2]");
}

TEST(Polar, PointsFromOnePlaceToAnother) {
    EXPECT_EQ(Polar::fromPoints({0, 1}).toString(), "(angle=90, length=1)");
    // The second point is the origin: the way from (4, 5) to (1, 5) runs to the left, at 180
    // degrees.
    EXPECT_EQ(Polar::fromPoints({1, 5}, {4, 5}).toString(), "(angle=180, length=3)");
}

TEST(IntersectionHelper, KeepsWhatIsOutside) {
    using Polyline = IntersectionHelper::Polyline;
    const std::vector<IntersectionHelper::Polygon> boxes = {{{4, -1}, {6, -1}, {6, 1}, {4, 1}},
                                                            {{8, -1}, {9, -1}, {9, 1}, {8, 1}}};
    // The boxes cover x from 4 to 6 and from 8 to 9, so a line along y = 0 loses those stretches.
    // A line that lies wholly inside still yields one piece, an empty one.
    const struct {
        const char* what;
        Polyline line;
        std::vector<Polyline> pieces;
    } cases[] = {
        {"through both", {{0, 0}, {10, 0}}, {{{0, 0}, {4, 0}}, {{6, 0}, {8, 0}}, {{9, 0}, {10, 0}}}},
        {"with a bend inside", {{0, 0}, {5, 0}, {5, 7}}, {{{0, 0}, {4, 0}}, {{5, 1}, {5, 7}}}},
        {"ending inside", {{0, 0}, {5, 0}}, {{{0, 0}, {4, 0}}}},
        {"inside", {{8.2, 0}, {8.8, 0}}, {{}}},
        {"past them", {{0, 5}, {10, 5}}, {{{0, 5}, {10, 5}}}},
    };
    for (const auto& [what, line, pieces] : cases) {
        EXPECT_EQ(IntersectionHelper::maskPaths({line}, boxes), pieces) << what;
    }
}

}  // namespace
