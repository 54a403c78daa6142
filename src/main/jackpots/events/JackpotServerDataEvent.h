#pragma once
#include "Vocabulary.h"

namespace client::jackpots::events {

// What the server says of the jackpots: with the start-up configuration, beside any reply, and when it is asked.
class JackpotServerDataEvent : public Event {
public:
    using Type = EventType<JackpotServerDataEvent>;

    static constexpr Type RETURNED{"JackpotServerDataEvent_RETURNED"};
    static constexpr Type WINNERS_RETURNED{"JackpotServerDataEvent_WINNERS_RETURNED"};  // the list in it

    JackpotServerDataEvent(Type type, Value jackpots) : Event(type), data(std::move(jackpots)) {}

    Value fields() const override { return Value::object({{"data", data}}); }

    const Value data;  // missing where the reply says nothing
};

}  // namespace client::jackpots::events
