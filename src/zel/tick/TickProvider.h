#pragma once
#include "zel/signals/Signal.h"

namespace zel::tick {

// The game's heartbeat, for what advances by itself: each fixed step of the game's loop calls tick(), and everybody
// who listens gets the step's length in seconds.
class TickProvider {
public:
    signals::Signal<double> tickSignal;

    void tick(double deltaSeconds) { tickSignal.dispatch(deltaSeconds); }
};

}  // namespace zel::tick
