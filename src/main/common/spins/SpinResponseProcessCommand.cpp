#include "main/common/spins/SpinResponseProcessCommand.h"

#include "main/chests/events/ChestSlotsDataEvent.h"
#include "main/common/machines/shareProgress.h"

namespace client::common::spins {

void SpinResponseProcessCommand::execute() {
    using chests::events::ChestSlotsDataEvent;
    machines::shareProgress(_reply, _eventBus, _chests);
    const Value& userQuestData = _reply["userQuestData"];
    if (userQuestData.isMissing()) return;
    _eventBus.dispatchEvent(ChestSlotsDataEvent(ChestSlotsDataEvent::PROCESS_SPIN_DATA, userQuestData));
    if (const std::string next = userQuestData["nextBoxType"].text(); !next.empty()) _chests.nextBoxAwardedType = next;
}

}  // namespace client::common::spins
