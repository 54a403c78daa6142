#pragma once
#include "Vocabulary.h"

namespace client::chests::events {

// The dialog about a box of the tray is wanted.
class ChestInfoEvent : public Event {
public:
    using Type = EventType<ChestInfoEvent>;

    static constexpr Type OPEN{"ChestInfoEvent_OPEN"};

    ChestInfoEvent(Type type, int slotId) : Event(type), slotId(slotId) {}

    Value fields() const override { return Value::object({{"slotId", slotId}}); }

    const int slotId;
};

}  // namespace client::chests::events
