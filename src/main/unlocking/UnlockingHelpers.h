#pragma once
#include "Vocabulary.h"
#include "main/unlocking/UnlockingMachineKeysModel.h"

namespace client::unlocking {

// What other screens want to know of the locks.
class UnlockingHelpers {
public:
    UnlockingHelpers(const UnlockingMachineKeysModel& model, const UserManager& users, const MachinesModel& machines)
        : _model(model), _users(users), _machines(machines) {}

    bool userCanUnlockMachine() const;  // any, with the keys that he has
    bool hasLocks() const;              // that keys would open, if only once the machine has come

private:
    const UnlockingMachineKeysModel& _model;
    const UserManager& _users;
    const MachinesModel& _machines;
};

}  // namespace client::unlocking
