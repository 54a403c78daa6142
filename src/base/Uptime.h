#pragma once
#include <chrono>
#include <ctime>

namespace base {

// How long the computer has been on, awake or asleep, whatever is done to its clock.
inline std::chrono::nanoseconds uptime() {
#ifdef CLOCK_BOOTTIME
    timespec passed{};  // Linux has its steady clock stand still while the computer sleeps.
    clock_gettime(CLOCK_BOOTTIME, &passed);
    return std::chrono::seconds(passed.tv_sec) + std::chrono::nanoseconds(passed.tv_nsec);
#else
    return std::chrono::steady_clock::now().time_since_epoch();
#endif
}

}  // namespace base
