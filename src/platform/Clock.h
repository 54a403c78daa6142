#pragma once

namespace platform {

// The one source of time. A test holds it and steps it; then nothing moves by itself.
class Clock {
public:
    static double now();    // milliseconds since the program's start, never going back
    static double epoch();  // milliseconds since 1970, in UTC

    static void hold(double now = 0, double epoch = 1'700'000'000'000);
    static void step(double milliseconds);  // of a held clock
    static void release();
};

}  // namespace platform
