#pragma once
#include "Vocabulary.h"

namespace client::chests::events {

// What the tray has to tell has changed.
class ChestNotificationStatusUpdatedEvent : public Event {
public:
    static constexpr EventType<ChestNotificationStatusUpdatedEvent> UPDATED{
        "ChestNotificationStatusUpdatedEvent_UPDATED"};

    ChestNotificationStatusUpdatedEvent(bool canOpen, bool canStart)
        : Event(UPDATED), openNotificationVisible(canOpen), startNotificationVisible(canStart) {}

    const bool openNotificationVisible;   // a box is ready
    const bool startNotificationVisible;  // an unlock can start
};

}  // namespace client::chests::events
