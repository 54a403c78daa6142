#pragma once
#include "Vocabulary.h"

namespace client::vibration {

// Asks for one pulse.
class VibrateEvent : public Event {
public:
    static constexpr EventType<VibrateEvent> ATTEMPT{"VibrateEvent_ATTEMPT"};

    using Event::Event;
};

}  // namespace client::vibration
