/*
 * Settles a box that the server has opened. It takes the gems off the player's balance, reads the
 * loot from the reply, reports it, and has the dialog opened; only then does it pass on the new
 * inventory and the spin counter.
 */
#include "main/chests/commands/ChestOpenedCommand.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/chests/events/ChestOpenDialogEvent.h"
#include "main/chests/events/SpinCounterEvent.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/shop/events/ShopStickersDataEvent.h"

namespace client::chests::commands {

using shop::events::ShopStickersDataEvent;

void ChestOpenedCommand::execute() {
    const Value& reply = _event.data;
    const auto& [openNowPrice, isFree] = _event.opening;
    // What to subtract if the reply doesn't give gemsSpent. A free box costs 0; a negative
    // openNowPrice means that the box's own price counts. So -1 with a price of 50 gives 50, while
    // 3 gives 3.
    const double asked = isFree ? 0 : openNowPrice < 0 ? _event.chestVO.price : openNowPrice;
    // Without a player nothing is subtracted, but the loot is still reported and shown.
    if (PlayerData* const player = _users.currentPlayer()) {
        player->getGems()->subtract(reply["gemsSpent"].number(asked));
    }
    const RewardLootVO loot = _helpers.parseLoot(_event.chestVO.type, reply["chestContents"]);
    report(loot);
    _eventBus.dispatchEvent(events::ChestOpenDialogEvent(loot));
    // After the dialog has noted what he had: the server's inventory holds the stickers of the box already.
    _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::PARSE_NEW_DATA, reply["userQuestData"]));
    // There is room in the tray again.
    _eventBus.dispatchEvent(events::SpinCounterEvent(events::SpinCounterEvent::UPDATED, _model.spinCounterString));
}

// A free box is reported with 0 gems spent, yet keeps its price under openNowPrice. Coins and
// bonus coins go out as one sum: 500 and 50 become 550.
void ChestOpenedCommand::report(const RewardLootVO& loot) const {
    const auto& [price, isFree] = _event.opening;
    Core::analyticsManager->logEvent("BoxOpened",
                                     Value::object({{"type", loot.chestType},
                                                    {"gemsSpent", isFree ? 0 : price},
                                                    {"immediatelyFree", isFree},
                                                    {"openNowPrice", price},
                                                    {"rewardNumStickers", loot.stickerCount()},
                                                    {"rewardGems", loot.gemsAmount},
                                                    {"rewardCoins", loot.coinsAmount + loot.bonusCoinsAmount}}));
}

}  // namespace client::chests::commands
