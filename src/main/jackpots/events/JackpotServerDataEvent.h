#pragma once
#include "Vocabulary.h"

namespace client::jackpots::events {

// What the server says of the jackpots, beside any reply.
class JackpotServerDataEvent : public Event {
public:
    using Type = EventType<JackpotServerDataEvent>;

    static constexpr Type RETURNED{"JackpotServerDataEvent_RETURNED"};

    JackpotServerDataEvent(Type type, Value jackpots) : Event(type), data(std::move(jackpots)) {}

    Value fields() const override { return Value::object({{"data", data}}); }

    const Value data;  // missing where the reply says nothing
};

}  // namespace client::jackpots::events
