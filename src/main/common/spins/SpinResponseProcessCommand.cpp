#include "main/common/spins/SpinResponseProcessCommand.h"

#include "main/chests/events/ChestSlotsDataEvent.h"
#include "main/chests/events/SpinCounterEvent.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/stickers/events/AStickerEvent.h"

namespace client::common::spins {

using chests::events::ChestSlotsDataEvent;
using chests::events::SpinCounterEvent;
using shop::events::ShopStickersDataEvent;
using stickers::events::AStickerEvent;

void SpinResponseProcessCommand::execute() {
    const Value& achievements = _reply["questAchievements"];
    const Value& userQuestData = _reply["userQuestData"];
    if (!achievements.isMissing()) {
        _eventBus.dispatchEvent(AStickerEvent(AStickerEvent::UPDATE_MODEL, achievements));
    }
    if (!userQuestData.isMissing()) {
        _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::PARSE_NEW_DATA, userQuestData));
    }
    if (const std::string counter = _reply["cscs"].text(); !counter.empty()) {
        _chests.spinCounterString = counter;
        _eventBus.dispatchEvent(SpinCounterEvent(SpinCounterEvent::UPDATED, counter));
    }
    if (!userQuestData.isMissing()) {
        _eventBus.dispatchEvent(ChestSlotsDataEvent(ChestSlotsDataEvent::PROCESS_SPIN_DATA, userQuestData));
        if (const std::string next = userQuestData["nextBoxType"].text(); !next.empty()) {
            _chests.nextBoxAwardedType = next;
        }
    }
}

}  // namespace client::common::spins
