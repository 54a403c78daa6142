/*
 * Steps the ducks of fifty races to their goal and checks that none moves back, that each ends at
 * exactly 1, and that each needs more steps than the one before it.
 */
#include <gtest/gtest.h>

#include "bonus/rurazazazude/DuckMotion.h"

namespace {

TEST(DuckMotionTest, TheDucksOfARaceArriveInTheirOrder) {
    using bonus::rurazazazude::DuckMotion;
    for (int race = 0; race < 50; ++race) {
        int last = 0;
        for (DuckMotion& duck : DuckMotion::forRace(5)) {
            int steps = 0;
            double way = 0;
            for (; !duck.hasArrived(); ++steps) {
                const double next = duck.getNextXpos();
                EXPECT_GE(next, way);
                way = next;
            }
            EXPECT_EQ(way, 1);
            EXPECT_GT(steps, last);
            last = steps;
        }
    }
}

}  // namespace
