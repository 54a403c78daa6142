/*
 * Takes the shop's share of the log-in record into the models in one pass. The sticker library
 * goes out before the player's stickers, because the parser drops a sticker whose id the library
 * lacks. PROCESSED comes last, when the coin packs and the boxes are stored too.
 */
#include "main/shop/commands/ShopProcessInitDataCommand.h"

#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/shop/models/UserQuestDataParser.h"
#include "main/stickers/events/AStickerEvent.h"

namespace client::shop::commands {

using events::ShopStickersDataEvent;
using stickers::events::AStickerEvent;

void ShopProcessInitDataCommand::execute() {
    const Value& data = _event.data;
    // The server counts in hours: 24 becomes 86,400,000 ms.
    _model.refreshIntervalMs = data["stickerShopRotationHrs"].whole() * 1h;
    _keys.setKeyTradeIns(data["keyTradeIns"]);
    // Without this member the packs already in the model stay.
    if (!data["coinGemPrices"].isMissing()) {
        _model.tabPageVOCoins = UserQuestDataParser::parseCoinsShopData(data["coinGemPrices"]);
    }
    _eventBus.dispatchEvent(AStickerEvent(AStickerEvent::SET_STICKER_LIBRARY, data["stickers"]));
    _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::PARSE_NEW_DATA, data["userQuestData"]));
    _model.chestsTypesVOs = UserQuestDataParser::parseChestsShopData(data["chestTypes"]);
    _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::PROCESSED));
}

}  // namespace client::shop::commands
