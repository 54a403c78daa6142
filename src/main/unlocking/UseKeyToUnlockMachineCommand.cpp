/*
 * Offers the server the keys that a machine still requires, and books what the reply says was
 * taken. The requirement and the player's keys go down by that number, and the machine is unlocked
 * when nothing remains. Success and failure both clear the selector's unlocking flag.
 */
#include "main/unlocking/UseKeyToUnlockMachineCommand.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/Record.h"
#include "main/data/UserManager.h"

namespace client::unlocking {

void UseKeyToUnlockMachineCommand::execute() {
    showWaitIfSlow("UseKeyToUnlockMachineCommand");
    await(_requests.send("unlockMachineWithKeys",
                         {{"numKeysToApply", _model.requirementOf(_machineId)}, {"id", _machineId}}));
}

void UseKeyToUnlockMachineCommand::repliedH(const Value& reply) {
    // A negative number would otherwise add keys to the player.
    const int applied = std::max(data::toInt(reply["numKeysApplied"]), 0);
    int& requirement = _model.lockedMachineKeyRequirements[_machineId];
    // From 5 with 3 applied, 2 remain; from 2 with 3 applied, 3 - 3 = 0, so it cannot fall below
    // zero.
    requirement = std::max(requirement, applied) - applied;
    if (requirement == 0) unlockMachine();
    _users.currentPlayer()->keysCollected()->subtract(applied);
    _selector.unlocking = false;
    // Sent last, so that listeners see the new numbers.
    _eventBus.dispatchEvent(MachineUnlockingEvent(MachineUnlockingEvent::UPDATE, _machineId));
}

void UseKeyToUnlockMachineCommand::unlockMachine() const {
    const auto machine = _machines.getThemeDataById(_machineId);
    // Keeps a machine that is already open from being logged again.
    if (!machine || !machine->isLocked()) return;
    Core::analyticsManager->logEvent(
        "machine_unlock",
        Value::object({{"machine_id", machine->getIdName()}, {"exits_machine", "false"}, {"withKeys", "true"}}));
    machine->unlock();
}

void UseKeyToUnlockMachineCommand::failedH(const Value& error) {
    Log::debug(this, "Error unlockMachineWithKeys : Unlock machine id :" + std::to_string(_machineId) +
                         "for keys. Reason: " + error.toText());
    _selector.unlocking = false;
}

}  // namespace client::unlocking
