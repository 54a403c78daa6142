#pragma once
#include "Vocabulary.h"

namespace client::quests::events {

// This program has no pictures of a card's machine, so the card can't be shown.
class QuestDisableOnMachineEvent : public Event {
public:
    static constexpr EventType<QuestDisableOnMachineEvent> DISABLE{"QuestEventDisableOnMachine_DISABLE"};

    explicit QuestDisableOnMachineEvent(int machine) : Event(DISABLE), machineId(machine) {}

    Value fields() const override { return Value::object({{"machineId", machineId}}); }

    const int machineId;
};

}  // namespace client::quests::events
