#pragma once
#include <algorithm>

#include "platform/Clock.h"

namespace client::providers {

// How long a loader of adverts waits before it asks the kit again: a little longer each time that there was none.
class StateDelayController {
public:
    void resetToAwaitingFill() { _state = FILL; }
    void progressUnavailableState() { _state = std::clamp(_state + 1, int(NO_FILL_1), int(NO_FILL_4)); }
    platform::Milliseconds getDelayTime() const { return DELAYS[_state]; }

private:
    enum State { FIRST_LOAD, FILL, NO_FILL_1, NO_FILL_2, NO_FILL_3, NO_FILL_4 };
    static constexpr std::chrono::seconds DELAYS[] = {15s, 300s, 30s, 90s, 180s, 300s};

    int _state = FIRST_LOAD;
};

}  // namespace client::providers
