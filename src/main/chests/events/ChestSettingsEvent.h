#pragma once
#include "Vocabulary.h"

namespace client::chests::events {

// Boxes and achievements are to be announced, or no longer.
class ChestSettingsEvent : public Event {
public:
    using Type = EventType<ChestSettingsEvent>;

    static constexpr Type UPDATE_EVENTS_TOGGLE{"ChestSettingsEvent_UPDATE_EVENTS_TOGGLE"};
    static constexpr Type EVENTS_TOGGLE_UPDATED{"ChestSettingsEvent_EVENTS_TOGGLE_UPDATED"};

    ChestSettingsEvent(Type type, bool isOn) : Event(type), value(isOn) {}

    Value fields() const override { return Value::object({{"value", value}}); }

    const bool value;
};

}  // namespace client::chests::events
