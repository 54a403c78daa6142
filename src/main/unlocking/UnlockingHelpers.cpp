/*
 * Matches the key requirements in the model with the data of the machines to answer two yes-or-no
 * questions.
 */
#include "main/unlocking/UnlockingHelpers.h"

#include "main/common/machines/MachinesModel.h"
#include "main/data/UserManager.h"

namespace client::unlocking {

bool UnlockingHelpers::userCanUnlockMachine() const {
    const double keys = _users.currentPlayer()->keysCollected()->get();
    for (const auto& [id, requirement] : _model.lockedMachineKeyRequirements) {
        // With 5 keys a requirement of 5 passes and one of 6 does not; 0 asks for no keys.
        if (requirement <= 0 || keys < requirement) continue;
        // A machine without data yet counts as one that can be unlocked.
        const auto machine = _machines.isInitialised() ? _machines.getThemeDataById(id) : nullptr;
        if (!machine || (machine->isUnlockable() && machine->isVisibleInLobby())) return true;
    }
    return false;
}

bool UnlockingHelpers::hasLocks() const {
    return std::ranges::any_of(_machines.playableMachineThemeDatas(), [this](const auto& machine) {
        return machine->isLocked() && _model.requirementOf(machine->getId()) > 0;
    });
}

}  // namespace client::unlocking
