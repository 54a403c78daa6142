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
    const auto secondsAwake = [&] {  // from now on
        const double start = Clock::now();
        while (device->calls.back() == "setKeepScreenOn[true]" && Clock::now() - start < 2'000'000) Loop::step(1000);
        return (Clock::now() - start) / 1000;
    };

    ScreenTimeout::keepScreenAwake(60);
    EXPECT_EQ(secondsAwake(), 60);

    ScreenTimeout::keepScreenAwake(1200);
    Loop::step(10'000);
    ScreenTimeout::keepScreenAwake(60);
    EXPECT_EQ(secondsAwake(), 1190) << "the longer time stands";

    ScreenTimeout::keepScreenAwake(1200);
    Loop::step(10'000);
    ScreenTimeout::keepScreenAwake(60, true);
    EXPECT_EQ(secondsAwake(), 60);

    ScreenTimeout::keepScreenAwake(60);
    ScreenTimeout::keepScreenAwake();
    EXPECT_EQ(secondsAwake(), 2000) << "until further notice";
    ScreenTimeout::clearScreenAwake();
    EXPECT_EQ(device->calls.back(), "setKeepScreenOn[false]");
    Clock::release();
    NxInfoAndroid::initialise(nullptr);
}

}  // namespace
