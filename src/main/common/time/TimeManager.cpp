#include "main/common/time/TimeManager.h"

#include "platform/Clock.h"

namespace client::common::time {

namespace {

// A start that took long has let the server's answer grow old.
constexpr double MAX_TIME_ADDED_TO_SERVER_TIME = 60000;

}  // namespace

void TimeManager::updateTimeFromServer(double serverMs) {
    const double sinceStart = platform::Clock::now();
    _initDate = platform::Clock::epoch() - sinceStart;
    _lastKnownServerTimeMs = serverMs + std::min(sinceStart, MAX_TIME_ADDED_TO_SERVER_TIME);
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
