#pragma once
#include "Vocabulary.h"

namespace client::common::time {

// The estimate of the game server's clock that countdowns run by. Carried on by the monotonic clock, so that a change
// of the device's own clock does not move it.
class TimeManager {
public:
    TimeManager() { updateTimeFromServer(0); }

    void updateTimeFromServer(double serverMs);

    double serverTimeMs() const;
    std::int64_t serverTimeSec() const;
    double localTimeMs() const;
    std::int64_t localTimeSec() const;

private:
    double _lastKnownServerTimeMs = 0;
    double _localTimeAtLastKnownServerTimeMs = 0;
    double _initDate = 0;  // when the program's clock read 0
};

}  // namespace client::common::time
