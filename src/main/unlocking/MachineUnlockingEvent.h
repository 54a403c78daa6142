#pragma once
#include "Vocabulary.h"

namespace client::unlocking {

// The steps by which keys open a machine.
class MachineUnlockingEvent : public Event {
public:
    using Type = EventType<MachineUnlockingEvent>;

    static constexpr Type ATTEMPT_KEY{"MachineUnlockingEvent_ATTEMPT_KEY"};  // a key is to fly to its lock
    static constexpr Type USE_KEY{"MachineUnlockingEvent_USE_KEY"};          // it has landed
    static constexpr Type UPDATE{"MachineUnlockingEvent_UPDATE"};            // the lock asks for another number

    MachineUnlockingEvent(Type type, int id, Point lock = {})
        : Event(type), machineID(id), machineToUnlockUIPosition(lock) {}

    Value fields() const override { return Value::object({{"machineID", machineID}}); }

    const int machineID;
    const Point machineToUnlockUIPosition;  // on the screen; only with ATTEMPT_KEY
};

}  // namespace client::unlocking
