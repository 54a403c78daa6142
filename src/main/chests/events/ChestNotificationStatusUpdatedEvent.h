#pragma once
#include "Vocabulary.h"

namespace client::chests::events {

// What the tray has to tell has changed: see the two flags of ChestsModel.
class ChestNotificationStatusUpdatedEvent : public Event {
public:
    static constexpr EventType<ChestNotificationStatusUpdatedEvent> UPDATED{
        "ChestNotificationStatusUpdatedEvent_UPDATED"};

    ChestNotificationStatusUpdatedEvent() : Event(UPDATED) {}
};

}  // namespace client::chests::events
