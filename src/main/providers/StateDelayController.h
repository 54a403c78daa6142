#pragma once
#include <algorithm>

namespace client::providers {

// How long a loader of adverts waits before it asks the kit again: a little longer each time that there was none.
class StateDelayController {
public:
    void resetToAwaitingFill() { _state = FILL; }
    void progressUnavailableState() { _state = std::clamp(_state + 1, int(NO_FILL_1), int(NO_FILL_4)); }
    double getDelayTime() const { return DELAYS[_state]; }  // milliseconds

private:
    enum State { FIRST_LOAD, FILL, NO_FILL_1, NO_FILL_2, NO_FILL_3, NO_FILL_4 };
    static constexpr double DELAYS[] = {15'000, 300'000, 30'000, 90'000, 180'000, 300'000};

    int _state = FIRST_LOAD;
};

}  // namespace client::providers
