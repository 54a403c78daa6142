#pragma once
#include "main/chests/vos/ChestSlotVO.h"

namespace client::chests::events {

// What happens to a box in the tray.
class ChestSlotsEvent : public Event {
public:
    using Type = EventType<ChestSlotsEvent>;

    static constexpr Type INIT_DATA_PROCESSED{"ChestSlotsEvent_INIT_DATA_PROCESSED"};  // the tray of a log-in stands
    static constexpr Type START_UNLOCK{"ChestSlotsEvent_START_UNLOCK"};
    static constexpr Type OPEN{"ChestSlotsEvent_OPEN"};

    explicit ChestSlotsEvent(Type type, int slot = -1, bool askFirst = true)
        : Event(type), slotId(slot), askForConfirmationAttempt(askFirst) {}

    Value fields() const override { return Value::object({{"slotId", slotId}}); }

    const int slotId;
    const bool askForConfirmationAttempt;  // before gems are spent
};

}  // namespace client::chests::events
