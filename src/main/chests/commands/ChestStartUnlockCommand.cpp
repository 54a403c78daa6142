#include "main/chests/commands/ChestStartUnlockCommand.h"

#include "main/chests/events/ChestSlotsDataEvent.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/cheststutorial/moveOn.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "rigwork/Context.h"

namespace client::chests::commands {

using events::ChestSlotsDataEvent;

void ChestStartUnlockCommand::execute() {
    constexpr double SLOW = 600;  // milliseconds
    _context.detain(*this);
    _patience.once(SLOW, [this] { _loading = Dialog::openLoading("ChestStartUnlockCommand"); });
    _requests.send("startChestBake", {{"chestIdx", _slotId}})
        .then(this, &ChestStartUnlockCommand::startedH)
        .otherwise(this, &ChestStartUnlockCommand::failedH);
}

void ChestStartUnlockCommand::startedH(const Value& reply) {
    const Hold hold(*this);
    end();
    _eventBus.dispatchEvent(ChestSlotsDataEvent(ChestSlotsDataEvent::PARSE, reply["userQuestData"]));
    cheststutorial::moveOn(_eventBus, _tutorial, cheststutorial::enums::ChestTutorialStageTypeEnum::GOTBOX);
}

void ChestStartUnlockCommand::failedH(const Value& error) {
    const Hold hold(*this);
    Log::debug(this, "Start unlock chest failed: ", _slotId, ". Reason: ", error);
    end();
}

// The tray gives way to every dialog, so it comes back here.
void ChestStartUnlockCommand::end() {
    _patience.stop();
    _context.release(*this);
    const auto loading = _loading.lock();
    if (!loading) return;
    loading->close();
    _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::SHOW));
}

}  // namespace client::chests::commands
