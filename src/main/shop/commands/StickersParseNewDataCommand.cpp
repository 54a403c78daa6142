/*
 * Reads one record of the player's stickers into ShopModel and then dispatches UPDATED, so that
 * listeners find both lists already replaced.
 */
#include "main/shop/commands/StickersParseNewDataCommand.h"

#include "main/shop/models/UserQuestDataParser.h"

namespace client::shop::commands {

using events::ShopStickersDataEvent;

void StickersParseNewDataCommand::execute() {
    constexpr double MS = 1000;
    const Value& record = _event.data;
    // A missing record leaves the model as it was and sends no UPDATED.
    if (record.isMissing()) return;
    _model.lastTimeStickersUpdatedMs = record["lsu"].number() * MS;
    _model.availableStickers = UserQuestDataParser::parseAvailableStickers(record, _quests.stickerLibrary);
    _model.purchaseStickersVOs = UserQuestDataParser::parseCurrentShopStickersData(record, _quests.stickerLibrary);
    _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::UPDATED));
}

}  // namespace client::shop::commands
