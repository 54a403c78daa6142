#pragma once
#include "Vocabulary.h"

namespace client::common::spins {

// Holds the spins that run by themselves while something covers the machine. Free spins go on afterwards; auto spin
// stays off.
class AutoSpinEvent : public Event {
public:
    using Type = EventType<AutoSpinEvent>;

    static constexpr Type PAUSE{"AutoSpinEvent_PAUSE"};
    static constexpr Type RESUME{"AutoSpinEvent_RESUME"};

    using Event::Event;
};

}  // namespace client::common::spins
