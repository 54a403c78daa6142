#pragma once
#include "Vocabulary.h"

namespace machine::autoadjust {

// Asks the player whether his bet may be lowered for him, or forgets his answer.
class MachineAdjustBetEvent : public Event {
public:
    using Type = EventType<MachineAdjustBetEvent>;

    static constexpr Type AUTO_ADJUST_PROMPT_USER{"MachineAdjustBetEvent_AUTO_ADJUST_PROMPT_USER"};
    static constexpr Type AUTO_ADJUST_ALLOW_USER_PROMPT{"MachineAdjustBetEvent_RESET"};
    // Nobody sends these yet.
    static constexpr Type ADJUST{"MachineAdjustBetEvent_ADJUST"};
    static constexpr Type CHECK_AUTO_ADJUST{"MachineAdjustBetEvent_UPDATE_AUTO_ADJUST"};

    using Event::Event;
};

}  // namespace machine::autoadjust
