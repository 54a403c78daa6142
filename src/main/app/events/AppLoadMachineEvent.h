#pragma once
#include "Vocabulary.h"

namespace client::app::events {

// Asks for a machine in place of the screen that is in front.
class AppLoadMachineEvent : public Event {
public:
    static constexpr EventType<AppLoadMachineEvent> LOAD_MACHINE{"AppLoadMachineEvent_LOAD_MACHINE"};

    AppLoadMachineEvent(EventType<AppLoadMachineEvent> type, int id) : Event(type), machineID(id) {}

    Value fields() const override { return Value::object({{"machineID", machineID}}); }

    const int machineID;
};

}  // namespace client::app::events
