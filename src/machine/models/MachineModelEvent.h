#pragma once
#include "Vocabulary.h"

namespace machine::models {

// The open machine enters or leaves its free spins. Its model still has the old mode.
class MachineModelEvent : public Event {
public:
    static constexpr EventType<MachineModelEvent> MODE_CHANGE{"MachineModelEvent_MODE_CHANGE"};

    using Event::Event;
};

}  // namespace machine::models
