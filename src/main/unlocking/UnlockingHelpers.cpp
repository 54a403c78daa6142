#include "main/unlocking/UnlockingHelpers.h"

#include "main/common/machines/MachinesModel.h"
#include "main/data/UserManager.h"

namespace client::unlocking {

namespace {

bool isOffered(const PlayableMachineThemeData& machine) {
    return machine.isUnlockable() && machine.isVisibleInLobby();
}

}  // namespace

bool UnlockingHelpers::hasLockedMachine() const {
    return std::ranges::any_of(_machines.playableMachineThemeDatas(),
                               [](const auto& machine) { return isOffered(*machine); });
}

bool UnlockingHelpers::userCanUnlockMachine() const {
    const double keys = _users.currentPlayer()->keysCollected()->get();
    for (const auto& [id, requirement] : _model.lockedMachineKeyRequirements) {
        if (requirement <= 0 || keys < requirement) continue;
        const auto machine = _machines.isInitialised() ? _machines.getThemeDataById(id) : nullptr;
        if (!machine || isOffered(*machine)) return true;
    }
    return false;
}

}  // namespace client::unlocking
