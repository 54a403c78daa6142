/*
 * Estimates the server's clock from the last time it sent, plus the local time that has passed
 * since. updateTimeFromServer sets that anchor, and the getters derive everything from it.
 */
#include "main/common/time/TimeManager.h"

namespace client::common::time {

void TimeManager::updateTimeFromServer(Milliseconds serverTime) {
    // Must come before the call of localTimeMs below, which adds this value.
    _initDate = platform::Clock::epoch() - platform::Clock::now();
    _lastKnownServerTimeMs = serverTime;
    _localTimeAtLastKnownServerTimeMs = localTimeMs();
    Log::debug(typeid(*this), "updateTimeFromServer", "server", _lastKnownServerTimeMs.count(), "local",
               _localTimeAtLastKnownServerTimeMs.count());
}

Milliseconds TimeManager::localTimeMs() const {
    return _initDate + platform::Clock::now();
}
std::int64_t TimeManager::localTimeSec() const {
    return std::llround(Seconds(localTimeMs()).count());
}

Milliseconds TimeManager::serverTimeMs() const {
    // With a server time of 10000 taken at local time 4000, a local time of 4500 gives 10500.
    return localTimeMs() + _lastKnownServerTimeMs - _localTimeAtLastKnownServerTimeMs;
}
std::int64_t TimeManager::serverTimeSec() const {
    // Rounds to the nearest second, so 1500 ms gives 2 and the result can run half a second ahead.
    return std::llround(Seconds(serverTimeMs()).count());
}

}  // namespace client::common::time
