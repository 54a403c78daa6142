#pragma once
#include <algorithm>

namespace client::providers {

// How long a loader of adverts waits before it asks the kit again: a little longer each time that there was none.
class StateDelayController {
public:
    void resetToAwaitingFill() { _state = FILL; }
    void progressUnavailableState() { _state = std::clamp(_state + 1, int(NO_FILL_1), int(NO_FILL_4)); }
    Milliseconds getDelayTime() const { return DELAYS[_state]; }

private:
    enum State { FIRST_LOAD, FILL, NO_FILL_1, NO_FILL_2, NO_FILL_3, NO_FILL_4 };
    static constexpr Milliseconds DELAYS[] = {15s, 5min, 30s, 90s, 3min, 5min};

    int _state = FIRST_LOAD;
};

}  // namespace client::providers
