#include "zel/mobile/ScreenTimeout.h"

#include <algorithm>

#include "com/plim/nx/info/NxInfoAndroid.h"
#include "platform/Clock.h"
#include "platform/Loop.h"

namespace zel::mobile {

using com::plim::nx::info::NxInfoAndroid;
using platform::Clock;

namespace {

constexpr double NOT_PLANNED = -1;

platform::Timer& release = *new platform::Timer;  // may run when the program ends: never destroyed
double plannedRelease = NOT_PLANNED;

}  // namespace

void ScreenTimeout::keepScreenAwake(double seconds, bool overwrite) {
    release.stop();
    NxInfoAndroid::setKeepScreenOn(true);
    if (seconds == 0) return;
    const double asked = seconds * 1000;
    const double left = std::max(plannedRelease - Clock::now(), 0.0);
    release.once(platform::Milliseconds(overwrite ? asked : std::max(left, asked)), clearScreenAwake);
    plannedRelease = Clock::now() + asked;
}

void ScreenTimeout::clearScreenAwake() {
    release.stop();
    NxInfoAndroid::setKeepScreenOn(false);
    plannedRelease = NOT_PLANNED;
}

}  // namespace zel::mobile
