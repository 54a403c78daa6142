/*
 * Merges the "lmkr" members of a reply, numbers of keys by machine id, into the shared model, and
 * dispatches UPDATE where a number differs. Ids that the reply leaves out keep their old number.
 */
#pragma once
#include "main/data/Record.h"
#include "main/net/ServerDataEvent.h"
#include "main/unlocking/MachineUnlockingEvent.h"
#include "main/unlocking/UnlockingMachineKeysModel.h"

namespace client::unlocking {

// Takes what any reply says of the locks, and tells of those that have changed.
class UnlockingServerDataEventReturnedCommand : public Command {
public:
    UnlockingServerDataEventReturnedCommand(const net::ServerDataEvent& event, UnlockingMachineKeysModel& model,
                                            EventDispatcher& eventBus)
        : _event(event), _model(model), _eventBus(eventBus) {}

    void execute() override {
        for (const auto& [name, value] : _event.data["lmkr"].members()) {
            const int id = base::number::toInt32(name);
            const int keys = data::toInt(value);
            // A new id starts at -1, so that even a first 0 counts as a change; the same 0 in the
            // next reply does not.
            int& known = _model.lockedMachineKeyRequirements.try_emplace(id, -1).first->second;
            // Stores the number before the event, so listeners find it in the model.
            if (std::exchange(known, keys) == keys) continue;
            _eventBus.dispatchEvent(MachineUnlockingEvent(MachineUnlockingEvent::UPDATE, id));
        }
    }

private:
    const net::ServerDataEvent& _event;
    UnlockingMachineKeysModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::unlocking
