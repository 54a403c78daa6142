/*
 * Defines the events that mark a machine being loaded, cleared and done with a turn, told apart by
 * typed constants.
 */
#pragma once
#include "Vocabulary.h"

namespace machine::events {

// The course of a visit to a machine.
class MachineEvent : public Event {
public:
    using Type = EventType<MachineEvent>;

    static constexpr Type LOAD_START{"MachineEvent_LOAD_START"};
    static constexpr Type LOAD_COMPLETE{"MachineEvent_LOAD_COMPLETE"};
    static constexpr Type CLEARED{"MachineEvent_CLEARED"};
    static constexpr Type MACHINE_TURN_COMPLETE{"MachineEvent_MACHINE_TURN_COMPLETE"};

    explicit MachineEvent(Type type, std::string idName = {}) : Event(type), machineIdName(std::move(idName)) {}

    // The name is written for every type, and is empty where the sender gave none.
    Value fields() const override { return Value::object({{"machineIdName", machineIdName}}); }

    const std::string machineIdName;  // only with LOAD_START
};

}  // namespace machine::events

using machine::events::MachineEvent;
