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
    // Whoever leaves it out has no next box; an empty one is still the last.
    const Value& next = userQuestData["nextBoxType"];
    if (next.isMissing() || !next.text().empty()) _chests.nextBoxAwardedType = next.text();
}

}  // namespace client::common::spins
