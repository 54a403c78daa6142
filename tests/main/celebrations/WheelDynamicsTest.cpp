/*
 * Steps the prize wheel's motion frame by frame and checks that it runs forward smoothly and ends
 * exactly on its target angle, whether it is left alone or braked early. In both tests the target
 * is set before the wheel is advanced, and the wheel is asked for its angle until it says that it
 * no longer spins.
 */
#include "main/ui/dialogs/prizewheel/WheelDynamics.h"

#include <gtest/gtest.h>

#include <numbers>

namespace {

using client::ui::dialogs::prizewheel::WheelDynamics;

constexpr double STEP = 1.0 / 60;
constexpr double TURN = 2 * std::numbers::pi;

TEST(WheelDynamicsTest, ItComesToRestOnItsTargetWithoutAJumpAndGoesOnFromThere) {
    const auto wheel = create<WheelDynamics>(false);
    int brakings = 0;
    int stops = 0;
    wheel->signalDecerlate.add(wheel.get(), [&] { ++brakings; });
    wheel->signalStopped.add(wheel.get(), [&] { ++stops; });
    double angle = 0;
    // The same wheel spins twice, the second time from where it stopped. Its target is relative to
    // that place: it rests at 2 and then at 4.
    for (const bool isHurried : {false, true}) {
        const double from = angle;
        wheel->spin();
        wheel->setTargetAngle(2);
        int steps = 0;
        for (; wheel->spinning(); ++steps) {
            if (isHurried && steps == 100) wheel->stop(0);
            // Asking for the angle also moves the wheel on by one step, so it is done once per
            // frame.
            const double before = std::exchange(angle, wheel->getAngle(STEP));
            // The remainder makes the passage from a full turn back to zero count as a small step.
            // The bounds allow -0.001 to 0.095 per frame: practically no way back, and no jump.
            ASSERT_NEAR(std::remainder(angle - before, TURN), 0.047, 0.048) << steps;
        }
        EXPECT_DOUBLE_EQ(angle, from + 2);
        // The stop comes at step 100, after about 1.67 seconds, and the wheel then rests at about
        // 2.75 instead of 6.3.
        EXPECT_NEAR(steps * STEP, isHurried ? 2.75 : 6.3, 0.1);
    }
    EXPECT_EQ(brakings, 2);
    EXPECT_EQ(stops, 2);
}

TEST(WheelDynamicsTest, ItEndsOnItsTargetWithoutAJerkWheneverItIsBraked) {
    for (int segment = 0; segment < 12; ++segment) {
        // Frames at which the brake is pulled, from early to late. The frame number never equals
        // -1, so that round runs without braking.
        for (const int stopFrame : {10, 80, 95, 150, 260, -1}) {
            const double target = segment * TURN / 12;
            const auto wheel = create<WheelDynamics>();
            wheel->setTargetAngle(target);
            double angle = 0;
            for (int frame = 0; wheel->spinning(); ++frame) {
                ASSERT_LT(frame * STEP, 8.3);
                if (frame == stopFrame) wheel->brakeSoftly();
                const double before = std::exchange(angle, wheel->getAngle(STEP));
                ASSERT_GE(std::remainder(angle - before, TURN), -1e-9);
                // Less than one turn per second, which braking may not exceed either in order to
                // reach its target.
                ASSERT_LT(std::remainder(angle - before, TURN), TURN * STEP);
            }
            // The angle is given within one turn: segment 0 must end at 0 and not at a full turn.
            EXPECT_DOUBLE_EQ(angle, target);
        }
    }
}

}  // namespace
