/*
 * Checks how long a request to keep the screen on lasts and how a second request changes it. The
 * clock is held, so time passes only through Loop::step(), and the last call recorded by the
 * device tells whether the screen is still kept on.
 */
#include "zel/mobile/ScreenTimeout.h"

#include <gtest/gtest.h>

#include "com/plim/nx/info/NxInfoAndroid.h"
#include "platform/Clock.h"
#include "platform/Loop.h"
#include "support/Device.h"

namespace {

using com::plim::nx::info::NxInfoAndroid;
using platform::Clock;
using platform::Loop;
using zel::mobile::ScreenTimeout;

TEST(ScreenTimeout, LetsTheScreenSleepWhenTheTimeIsOver) {
    const auto device = base::create<support::Device>();
    NxInfoAndroid::initialise(device);
    Clock::hold();
    // Counts in steps of one second and gives up at 2000, so that an endless request ends the loop
    // too. It reads the last device call, so one must have been made before.
    const auto secondsAwake = [&] {  // from now on
        const platform::Milliseconds start = Clock::now();
        while (device->calls.back() == "setKeepScreenOn[true]" && Clock::now() - start < 2000s) Loop::step(1s);
        return platform::Seconds(Clock::now() - start).count();
    };

    ScreenTimeout::keepScreenAwake(60s);
    EXPECT_EQ(secondsAwake(), 60);

    ScreenTimeout::keepScreenAwake(1200s);
    Loop::step(10s);
    ScreenTimeout::keepScreenAwake(60s);
    // 1200 less the 10 already passed.
    EXPECT_EQ(secondsAwake(), 1190) << "the longer time stands";

    ScreenTimeout::keepScreenAwake(1200s);
    Loop::step(10s);
    // The flag lets the shorter time replace the longer one.
    ScreenTimeout::keepScreenAwake(60s, true);
    EXPECT_EQ(secondsAwake(), 60);

    ScreenTimeout::keepScreenAwake(60s);
    ScreenTimeout::keepScreenAwake();
    EXPECT_EQ(secondsAwake(), 2000) << "until further notice";
    ScreenTimeout::clearScreenAwake();
    EXPECT_EQ(device->calls.back(), "setKeepScreenOn[false]");
    Clock::release();
    NxInfoAndroid::initialise(nullptr);
}

}  // namespace
