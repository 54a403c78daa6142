/*
 * Checks small calculations on paths, rectangles, matrices and bits with numbers that can be
 * followed by hand. They stand alone, except that getTurns reports on the path call made before
 * it, so the order of those lines matters.
 */
#include <gtest/gtest.h>

#include "zel/helper/BitHelper.h"
#include "zel/helper/MatrixHelper.h"
#include "zel/helper/PathHelper.h"
#include "zel/helper/RectHelper.h"

namespace {

using namespace zel::helper;
using base::geom::Point;
using base::geom::Rectangle;

TEST(PathHelper, FindsPlacesAlongALine) {
    // The lengths are 5, 0 and 6. The doubled point makes an empty stretch that must not lead to a
    // division by zero.
    const std::vector<Point> path = {{0, 0}, {3, 4}, {3, 4}, {3, 10}};
    EXPECT_EQ(PathHelper::getPathLength(path), 11);
    EXPECT_EQ(PathHelper::getPathPosition(path, 2.5), (Point{1.5, 2}));
    EXPECT_EQ(PathHelper::getTurns(), 1);
    EXPECT_EQ(PathHelper::getPathPosition(path, 5), (Point{3, 4}));  // a corner belongs to what follows
    // The place at 5 lies on the third stretch, as the empty second one is passed over; running
    // off the end gives 4.
    EXPECT_EQ(PathHelper::getTurns(), 3);
    EXPECT_EQ(PathHelper::getPathPosition(path, 11), std::nullopt);
    EXPECT_EQ(PathHelper::getTurns(), 4);
    EXPECT_EQ(PathHelper::getPathDelta(path, 7), (Point{0, 1}));
    EXPECT_EQ(PathHelper::getPathDelta(path, 11), std::nullopt);
}

TEST(RectHelper, RoundsOutwardsAndScales) {
    Rectangle rect{0.5, -0.5, 1, 1};
    // The edges 0.5 to 1.5 and -0.5 to 0.5 move out to 0 to 2 and -1 to 1.
    RectHelper::roundUp(rect);
    EXPECT_EQ(rect, (Rectangle{0, -1, 2, 2}));
    RectHelper::multiply(rect, 1.5);
    EXPECT_EQ(rect, (Rectangle{0, -1.5, 3, 3}));
}

TEST(MatrixHelper, TurnsACardOver) {
    EXPECT_EQ(MatrixHelper::toNiceString(MatrixHelper::flipYMatrix()),
              "-1.0000\t0.0000\t0.0000\t0.0000\n"
              "0.0000\t1.0000\t0.0000\t0.0000\n"
              "0.0000\t0.0000\t-1.0000\t0.0000\n"
              "0.0000\t0.0000\t0.0000\t1.0000");
}

TEST(BitHelper, RoundsUpToAPowerOfTwo) {
    const std::pair<std::uint32_t, std::uint32_t> cases[] = {
        {0, 0}, {1, 1}, {3, 4}, {5, 8}, {1024, 1024}, {0x80000000u, 0x80000000u}, {0x80000001u, 0}};
    for (const auto& [v, power] : cases) EXPECT_EQ(BitHelper::ceilTwoPower(v), power) << v;
}

}  // namespace
