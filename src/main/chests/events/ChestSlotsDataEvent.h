#pragma once
#include "Vocabulary.h"

namespace client::chests::events {

// The server's record of the tray.
class ChestSlotsDataEvent : public Event {
public:
    using Type = EventType<ChestSlotsDataEvent>;

    static constexpr Type PARSE{"ChestSlotsDataEvent_PARSE"};
    static constexpr Type PROCESS_SPIN_DATA{"ChestSlotsDataEvent_PROCESS_SPIN_DATA"};  // it may hold a new box
    static constexpr Type UPDATED{"ChestSlotsDataEvent_UPDATED"};

    explicit ChestSlotsDataEvent(Type type, Value record = {}) : Event(type), userQuestData(std::move(record)) {}

    Value fields() const override { return Value::object({{"userQuestData", userQuestData}}); }

    const Value userQuestData;
};

}  // namespace client::chests::events
