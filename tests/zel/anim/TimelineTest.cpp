/*
 * Runs rows of moves, turns, waits and calls on one timeline and checks where the node stands and
 * which calls were made. The steps of a row follow each other, while separate rows share the same
 * ticks. The second test lets calls change or destroy the timeline that is running them.
 */
#include "zel/anim/Timeline.h"

#include <gtest/gtest.h>

#include "base/Object.h"
#include "zel/gpustage/s2d/Display2d.h"

namespace {

using zel::gpustage::s2d::Display2d;
using zel::tween::TweenFcn;

struct TimelineTest : testing::Test, base::Object {
    void note(int number) { noted.push_back(number); }

    // Optional so that a call can destroy it in the middle of its own tick.
    std::optional<Timeline> timeline{std::in_place};
    const std::shared_ptr<Display2d> node = base::create<Display2d>();
    std::vector<int> noted;
};

TEST_F(TimelineTest, ARowLosesNoTimeAndRowsRunSideBySide) {
    timeline->move(node, {10, 0}, 1, TweenFcn::linear)
        .call(this, &TimelineTest::note, 1)
        .wait(0.5)
        .move(node, {10, 20}, 1, TweenFcn::linear)
        .call(this, &TimelineTest::note, 2);
    timeline->turn(node, 2, 2, TweenFcn::linear);
    timeline->tick(0.5);
    EXPECT_EQ(node->x(), 5);
    EXPECT_EQ(node->getAngle(), 0.5);
    // This tick reaches time 2: the first move ended at 1, the wait at 1.5, and the second move is
    // half done, so y is 10.
    timeline->tick(1.5);
    EXPECT_EQ(node->getPosition(), (base::geom::Point{10, 10}));
    EXPECT_EQ(noted, std::vector{1});
    timeline->finish();
    EXPECT_EQ(node->getPosition(), (base::geom::Point{10, 20}));
    EXPECT_EQ(noted, (std::vector{1, 2}));
}

TEST_F(TimelineTest, ACallMayAddRowsClearThemOrEndTheirOwner) {
    timeline->call(this, [this] { timeline->wait(0).call(this, &TimelineTest::note, 1); });
    // A row added during finish() is not run by it, but by the next tick.
    timeline->finish();
    EXPECT_TRUE(noted.empty());
    timeline->tick(0);
    EXPECT_EQ(noted, std::vector{1});

    timeline->call(this, [this] { timeline->clear(); }).call(this, &TimelineTest::note, 2);
    timeline->call(this, &TimelineTest::note, 3);
    timeline->tick(1);
    timeline->call(this, [this] { timeline.reset(); }).call(this, &TimelineTest::note, 4);
    timeline->tick(1);
    EXPECT_EQ(noted, std::vector{1});
}

}  // namespace
