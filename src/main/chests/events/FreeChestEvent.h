#pragma once
#include "Vocabulary.h"
#include "zel/rigwork/extensions/eventdispatching/IMuteableEvent.h"

namespace client::chests::events {

// The free box that fills up every hour.
class FreeChestEvent : public Event {
public:
    using Type = EventType<FreeChestEvent>;

    static constexpr Type OPEN{"FreeChestEvent_OPEN"};
    static constexpr Type IS_UPDATED{
        "FreeChestEvent_IS_UPDATED"};  // it has become ready, or was opened, or could not be

    using Event::Event;
};

// Each second while it fills up.
class FreeChestUpdateCooldownEvent : public Event, public zel::rigwork::extensions::eventdispatching::IMuteableEvent {
public:
    static constexpr EventType<FreeChestUpdateCooldownEvent> UPDATE{"FreeChestUpdateCooldownEvent_UPDATE"};

    explicit FreeChestUpdateCooldownEvent(std::int64_t seconds) : Event(UPDATE), countDownSeconds(seconds) {}

    bool isMuted() const override { return true; }

    const std::int64_t countDownSeconds;  // a given name, which nobody reads
};

}  // namespace client::chests::events
