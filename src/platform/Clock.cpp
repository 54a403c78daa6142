#include "platform/Clock.h"

#include <chrono>

namespace platform {

namespace {

using namespace std::chrono;

const steady_clock::time_point START = steady_clock::now();
bool held = false;
double heldNow = 0;
double heldEpoch = 0;

}  // namespace

double Clock::now() {
    return held ? heldNow : duration<double, std::milli>(steady_clock::now() - START).count();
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
