#pragma once
#include <chrono>
#include <functional>
#include <thread>

#include "platform/Loop.h"

namespace support {

// Lets the loop run, as frames would, until something is true or the time is up. On a busy machine every hand-over to
// another thread takes long, so only what will never come true may use up the time.
inline bool runUntil(const std::function<bool()>& done, std::chrono::milliseconds time = 1min) {
    const auto end = std::chrono::steady_clock::now() + time;
    while (!done()) {
        if (std::chrono::steady_clock::now() > end) return false;
        platform::Loop::runDue();
        std::this_thread::sleep_for(200us);
    }
    return true;
}

}  // namespace support
