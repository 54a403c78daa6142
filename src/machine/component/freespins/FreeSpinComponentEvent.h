#pragma once
#include "Vocabulary.h"

namespace machine::component::freespins {

// Free spins are announced (a retrigger too, a resumed round not), or the end of their round has been shown.
class FreeSpinComponentEvent : public Event {
public:
    using Type = EventType<FreeSpinComponentEvent>;

    static constexpr Type BEGIN_FREE_SPINS_DIALOG{"FreeSpinComponentEvent_BEGIN_FREE_SPINS_DIALOG"};
    static constexpr Type END_FREE_SPINS_DIALOG_SHOWN{"FreeSpinComponentEvent_END_FREE_SPINS_DIALOG_SHOWN"};

    using Event::Event;
};

}  // namespace machine::component::freespins

using machine::component::freespins::FreeSpinComponentEvent;
