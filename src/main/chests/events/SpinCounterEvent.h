#pragma once
#include "Vocabulary.h"

namespace client::chests::events {

// How many spins the next box is away.
class SpinCounterEvent : public Event {
public:
    using Type = EventType<SpinCounterEvent>;

    static constexpr Type UPDATED{"ChestEvent_UPDATED"};

    explicit SpinCounterEvent(Type type, std::string text = {})
        : Event(type), updatedSpinCounterString(std::move(text)) {}

    Value fields() const override { return Value::object({{"updatedSpinCounterString", updatedSpinCounterString}}); }

    const std::string updatedSpinCounterString;
};

}  // namespace client::chests::events
