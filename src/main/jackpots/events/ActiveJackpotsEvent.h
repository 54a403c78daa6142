#pragma once
#include "main/jackpots/models/Jackpot.h"
#include "zel/rigwork/extensions/eventdispatching/IMuteableEvent.h"

namespace client::jackpots::events {

// All jackpots as they are now. Sent every few seconds, also if only their values have changed.
class ActiveJackpotsEvent : public Event, public zel::rigwork::extensions::eventdispatching::IMuteableEvent {
public:
    static constexpr EventType<ActiveJackpotsEvent> CHANGED{"ActiveJackpotsEvent_CHANGED"};

    explicit ActiveJackpotsEvent(Jackpots all) : Event(CHANGED), jackpots(std::move(all)) {}

    bool isMuted() const override { return true; }

    const Jackpots jackpots;
};

}  // namespace client::jackpots::events
