#pragma once
#include "Vocabulary.h"

namespace client::common::machines {

// The server has described a machine that is being opened; stickers, quests and prize boxes take their share.
class GetMachineEvent : public Event {
public:
    static constexpr EventType<GetMachineEvent> PROCESS{"GetMachineEvent_PROCESS"};

    GetMachineEvent(Value reply, int id) : Event(PROCESS), data(std::move(reply)), machineID(id) {}

    Value fields() const override { return Value::object({{"data", data}, {"machineID", machineID}}); }

    const Value data;
    const int machineID;
};

}  // namespace client::common::machines
