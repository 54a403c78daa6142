#pragma once
#include <chrono>

using namespace std::chrono_literals;  // a time is written with its unit: 300ms, 2s

namespace platform {

// What comes as a number is given its unit first: a bare one doesn't compile where a time is expected. Either turns
// into the other by itself, and `Seconds(time).count()` is the number of them.
using Milliseconds = std::chrono::duration<double, std::milli>;
using Seconds = std::chrono::duration<double>;

// The one source of time. A test holds it and steps it; then nothing moves by itself.
class Clock {
public:
    static Milliseconds now();    // since the program's start, never going back
    static Milliseconds epoch();  // since 1970, in UTC

    static void hold(Milliseconds now = 0ms, Milliseconds epoch = 1'700'000'000s);
    static void step(Milliseconds time);  // of a held clock
    static void release();
};

}  // namespace platform
