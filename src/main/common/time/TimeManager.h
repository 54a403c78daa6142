#pragma once
#include "Vocabulary.h"

namespace client::common::time {

// The estimate of the game server's clock that countdowns run by. Carried on by the monotonic clock, so that a change
// of the device's own clock does not move it.
class TimeManager {
public:
    TimeManager() { updateTimeFromServer(0ms); }

    void updateTimeFromServer(Milliseconds serverTime);

    Milliseconds serverTimeMs() const;
    Milliseconds localTimeMs() const;
    // Whole seconds, as the server's own times come.
    std::int64_t serverTimeSec() const;
    std::int64_t localTimeSec() const;

private:
    Milliseconds _lastKnownServerTimeMs = 0ms;
    Milliseconds _localTimeAtLastKnownServerTimeMs = 0ms;
    Milliseconds _initDate = 0ms;  // when the program's clock read 0
};

}  // namespace client::common::time
