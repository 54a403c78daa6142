/*
 * Carries either a new counter text or a change in whether spins count; the status types need no
 * text.
 */
#pragma once
#include "Vocabulary.h"

namespace client::chests::events {

// How many spins the next box is away.
class SpinCounterEvent : public Event {
public:
    using Type = EventType<SpinCounterEvent>;

    static constexpr Type UPDATED{"ChestEvent_UPDATED"};
    // Whether spins count
    static constexpr Type ENABLE{"ChestEvent_ENABLE"};
    // The tray is full.
    static constexpr Type DISABLE{"ChestEvent_DISABLE"};
    // Takes precedence over DISABLE when the tray is full as well, since
    // SpinCounterStatusUpdateCommand checks it first.
    static constexpr Type DISABLE_ON_FS{"ChestEvent_DISABLE_ON_FS"};

    explicit SpinCounterEvent(Type type, std::string text = {})
        : Event(type), updatedSpinCounterString(std::move(text)) {}

    Value fields() const override { return Value::object({{"updatedSpinCounterString", updatedSpinCounterString}}); }

    const std::string updatedSpinCounterString;
};

}  // namespace client::chests::events
