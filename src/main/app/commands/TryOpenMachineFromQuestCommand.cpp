/*
 * Answers a click on a quest's machine: a locked one opens its own dialog, the current one closes
 * the benefit dialog, and another is asked for by an event. While the tutorial's stages are
 * active, nothing happens.
 */
#include "main/app/commands/TryOpenMachineFromQuestCommand.h"

#include "main/app/events/AppLoadMachineEvent.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/common/machines/MachinesModel.h"
#include "main/unlocking/LockedMachineDialogs.h"

namespace client::app::commands {

using benefit::BenefitDialogEvent;
using events::AppLoadMachineEvent;

void TryOpenMachineFromQuestCommand::execute() {
    if (_tutorial.stagesActive()) return;
    if (!_event.isUnlocked) return Dialog::openLockedMachine(_event.machineId);
    // The player is at this machine already, so uncovering it is enough.
    if (_machines.getCurrentMachineId() == _event.machineId) {
        _eventBus.dispatchEvent(BenefitDialogEvent(BenefitDialogEvent::CLOSE));
    } else {
        _eventBus.dispatchEvent(AppLoadMachineEvent(AppLoadMachineEvent::LOAD_MACHINE, _event.machineId));
    }
}

}  // namespace client::app::commands
