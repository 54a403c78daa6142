#pragma once
#include "Vocabulary.h"

namespace client::chests::events {

// The box that a spin has brought is to be announced.
class ChestAwardedDialogEvent : public Event {
public:
    static constexpr EventType<ChestAwardedDialogEvent> OPEN{"ChestAwardedDialogEvent_OPEN"};

    ChestAwardedDialogEvent() : Event(OPEN) {}
};

}  // namespace client::chests::events
