#pragma once
#include "main/jackpots/models/Jackpot.h"
#include "zel/rigwork/extensions/eventdispatching/IMuteableEvent.h"

namespace client::jackpots::events {

// A machine's jackpot has come, changed or gone.
class JackpotEvent : public Event, public zel::rigwork::extensions::eventdispatching::IMuteableEvent {
public:
    using Type = EventType<JackpotEvent>;

    static constexpr Type ACTIVATED{"JackpotEvent_ACTIVATED"};
    static constexpr Type UPDATED{"JackpotEvent_UPDATED"};
    static constexpr Type DEACTIVATED{"JackpotEvent_DEACTIVATED"};  // with its last state

    JackpotEvent(Type type, Jackpot about) : Event(type), jackpot(std::move(about)) {}

    Value fields() const override { return Value::object({{"jackpot", jackpot.machineId}}); }
    bool isMuted() const override { return type() == UPDATED.name; }  // it comes every few seconds

    const Jackpot jackpot;
};

}  // namespace client::jackpots::events
