#pragma once
#include "Vocabulary.h"

namespace client::paytable::events {

// Asks for the open machine's paytable, on its Info page.
class PayTableDialogEvent : public Event {
public:
    static constexpr EventType<PayTableDialogEvent> OPEN{"PayTableDialogEvent_OPEN"};

    using Event::Event;
};

}  // namespace client::paytable::events

using client::paytable::events::PayTableDialogEvent;
