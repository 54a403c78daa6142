#include "main/chests/commands/ChestStartUnlockCommand.h"

#include "main/Core.h"
#include "main/chests/events/ChestSlotsDataEvent.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/cheststutorial/moveOn.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::chests::commands {

using events::ChestSlotsDataEvent;

void ChestStartUnlockCommand::execute() {
    showWaitIfSlow("ChestStartUnlockCommand");
    await(_requests.sendEach("startChestBake", {{"chestIdx", _slotId}}),
          "Start unlock chest failed: " + std::to_string(_slotId) + ". Reason: ");
}

void ChestStartUnlockCommand::repliedH(const Value& reply) {
    showTray();
    _eventBus.dispatchEvent(ChestSlotsDataEvent(ChestSlotsDataEvent::PARSE, reply["userQuestData"]));
    cheststutorial::moveOn(_eventBus, _tutorial, cheststutorial::enums::ChestTutorialStageTypeEnum::GOTBOX);
}

void ChestStartUnlockCommand::failedH(const Value&) {
    showTray();
}

// It gives way to every dialog, also to that of the wait. Where another is open by now, it stays away.
void ChestStartUnlockCommand::showTray() {
    if (!hasShownWait() || !Core::dialogEngine->isEmpty()) return;
    _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::SHOW));
}

}  // namespace client::chests::commands
