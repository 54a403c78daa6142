#pragma once
#include "Vocabulary.h"
#include "zel/rigwork/extensions/eventdispatching/IMuteableEvent.h"

namespace client::shop::events {

// Each second: how long the prize shop still shows what it shows.
class ShopStickersTimerEvent : public Event, public zel::rigwork::extensions::eventdispatching::IMuteableEvent {
public:
    static constexpr EventType<ShopStickersTimerEvent> UPDATED{"ShopStickersRefreshTimerEvent_UPDATED"};

    explicit ShopStickersTimerEvent(Milliseconds timeLeftMs) : Event(UPDATED), nextRefreshTimeLeftMs(timeLeftMs) {}

    bool isMuted() const override { return true; }

    const Milliseconds nextRefreshTimeLeftMs;
};

}  // namespace client::shop::events
