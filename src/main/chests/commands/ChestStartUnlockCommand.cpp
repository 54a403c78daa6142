#include "main/chests/commands/ChestStartUnlockCommand.h"

#include "main/chests/events/ChestSlotsDataEvent.h"

namespace client::chests::commands {

void ChestStartUnlockCommand::execute() {
    _context.detain(*this);
    _requests.send("startChestBake", {{"chestIdx", _slotId}})
        .then(this, &ChestStartUnlockCommand::startedH)
        .otherwise(this, &ChestStartUnlockCommand::failedH);
}

void ChestStartUnlockCommand::startedH(const Value& reply) {
    using events::ChestSlotsDataEvent;
    _eventBus.dispatchEvent(ChestSlotsDataEvent(ChestSlotsDataEvent::PARSE, reply["userQuestData"]));
    _context.release(*this);
}

void ChestStartUnlockCommand::failedH(const Value& error) {
    Log::debug(this, "Start unlock chest failed: ", _slotId, ". Reason: ", error);
    _context.release(*this);
}

}  // namespace client::chests::commands
