#include "main/common/time/TimeManager.h"

#include "platform/Clock.h"

namespace client::common::time {

void TimeManager::updateTimeFromServer(double serverMs) {
    _initDate = platform::Clock::epoch() - platform::Clock::now();
    _lastKnownServerTimeMs = serverMs;
    _localTimeAtLastKnownServerTimeMs = localTimeMs();
    Log::debug(typeid(*this), "updateTimeFromServer", "server", _lastKnownServerTimeMs, "local",
               _localTimeAtLastKnownServerTimeMs);
}

double TimeManager::localTimeMs() const {
    return _initDate + platform::Clock::now();
}
std::int64_t TimeManager::localTimeSec() const {
    return std::llround(localTimeMs() / 1000);
}

double TimeManager::serverTimeMs() const {
    return localTimeMs() + _lastKnownServerTimeMs - _localTimeAtLastKnownServerTimeMs;
}
std::int64_t TimeManager::serverTimeSec() const {
    return std::llround(serverTimeMs() / 1000);
}

}  // namespace client::common::time
