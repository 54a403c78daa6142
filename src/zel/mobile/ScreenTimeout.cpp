#include "zel/mobile/ScreenTimeout.h"

#include <algorithm>

#include "com/plim/nx/info/NxInfoAndroid.h"
#include "platform/Loop.h"

namespace zel::mobile {

using com::plim::nx::info::NxInfoAndroid;
using platform::Clock;
using platform::Milliseconds;

namespace {

constexpr Milliseconds NOT_PLANNED = -1ms;

platform::Timer& release = *new platform::Timer;  // may run when the program ends: never destroyed
Milliseconds plannedRelease = NOT_PLANNED;

}  // namespace

void ScreenTimeout::keepScreenAwake(platform::Seconds time, bool overwrite) {
    release.stop();
    NxInfoAndroid::setKeepScreenOn(true);
    if (time == 0s) return;
    const Milliseconds left = plannedRelease - Clock::now();
    release.once(overwrite ? Milliseconds(time) : std::max<Milliseconds>(left, time), clearScreenAwake);
    plannedRelease = Clock::now() + time;
}

void ScreenTimeout::clearScreenAwake() {
    release.stop();
    NxInfoAndroid::setKeepScreenOn(false);
    plannedRelease = NOT_PLANNED;
}

}  // namespace zel::mobile
