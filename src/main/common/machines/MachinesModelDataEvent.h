#pragma once
#include "Vocabulary.h"

namespace client::common::machines {

// The server's list of machines has arrived; the catalogue has been built from it.
class MachinesModelDataEvent : public Event {
public:
    using Type = EventType<MachinesModelDataEvent>;

    static constexpr Type SERVER_DATA_LOADED{"MachinesModelEvent_SERVER_DATA_LOADED"};
    static constexpr Type SERVER_DATA_PROCESSED{"MachinesModelEvent_SERVER_DATA_PROCESSED"};  // carries nothing

    explicit MachinesModelDataEvent(Type type, Value machines = {}, Value pfs = {})
        : Event(type), machineList(std::move(machines)), pendingFreeSpins(std::move(pfs)) {}

    Value fields() const override {
        return Value::object({{"machineList", machineList}, {"pendingFreeSpins", pendingFreeSpins}});
    }

    const Value machineList;
    const Value pendingFreeSpins;
};

}  // namespace client::common::machines
