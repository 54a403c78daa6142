/*
 * Reads the system's clocks, or two stored times while the clock is held.
 */
#include "platform/Clock.h"

#include <chrono>

#include "base/Uptime.h"

namespace platform {

namespace {

using namespace std::chrono;

// Taken when the program's statics are set up, so now() counts from about 0.
const nanoseconds START = base::uptime();
bool held = false;
Milliseconds heldNow = 0ms;
Milliseconds heldEpoch = 0ms;

}  // namespace

Milliseconds Clock::now() {
    return held ? heldNow : base::uptime() - START;
}

Milliseconds Clock::epoch() {
    return held ? heldEpoch : system_clock::now().time_since_epoch();
}

void Clock::hold(Milliseconds now, Milliseconds epoch) {
    held = true;
    heldNow = now;
    heldEpoch = epoch;
}

void Clock::step(Milliseconds time) {
    // Takes effect only while held; hold overwrites both values.
    heldNow += time;
    heldEpoch += time;
}

void Clock::release() {
    held = false;
}

}  // namespace platform
