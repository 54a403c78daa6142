#include "platform/Clock.h"

#include <chrono>

#include "base/Uptime.h"

namespace platform {

namespace {

using namespace std::chrono;

const nanoseconds START = base::uptime();
bool held = false;
double heldNow = 0;
double heldEpoch = 0;

}  // namespace

double Clock::now() {
    return held ? heldNow : duration<double, std::milli>(base::uptime() - START).count();
}

double Clock::epoch() {
    return held ? heldEpoch : duration<double, std::milli>(system_clock::now().time_since_epoch()).count();
}

void Clock::hold(double now, double epoch) {
    held = true;
    heldNow = now;
    heldEpoch = epoch;
}

void Clock::step(double milliseconds) {
    heldNow += milliseconds;
    heldEpoch += milliseconds;
}

void Clock::release() {
    held = false;
}

}  // namespace platform
