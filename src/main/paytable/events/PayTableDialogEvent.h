#pragma once
#include "Vocabulary.h"

namespace client::paytable::events {

// Asks for the open machine's paytable, on its Info page, or tells that somebody has opened it.
class PayTableDialogEvent : public Event {
public:
    static constexpr EventType<PayTableDialogEvent> OPEN{"PayTableDialogEvent_OPEN"};
    static constexpr EventType<PayTableDialogEvent> OPENED{"PayTableDialogEvent_OPENED"};

    using Event::Event;
};

}  // namespace client::paytable::events

using client::paytable::events::PayTableDialogEvent;
