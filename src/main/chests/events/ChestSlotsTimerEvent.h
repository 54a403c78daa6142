#pragma once
#include "Vocabulary.h"
#include "zel/rigwork/extensions/eventdispatching/IMuteableEvent.h"

namespace client::chests::events {

// Each second: the times, prices and states of the tray are up to date.
class ChestSlotsTimerEvent : public Event, public zel::rigwork::extensions::eventdispatching::IMuteableEvent {
public:
    static constexpr EventType<ChestSlotsTimerEvent> UPDATE{"ChestSlotsTimerEvent_UPDATE"};

    ChestSlotsTimerEvent() : Event(UPDATE) {}

    bool isMuted() const override { return true; }
};

}  // namespace client::chests::events
