/*
 * Asks the server to open the free box, then turns the reply into an analytics entry, a loot
 * dialog and a fresh model. Nothing is sent unless the model says the box is collectable, and a
 * failure only tells listeners to refresh.
 */
#include "main/chests/commands/FreeChestOpenCommand.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/chests/enums/ChestTypes.h"
#include "main/chests/events/ChestOpenDialogEvent.h"

namespace client::chests::commands {

void FreeChestOpenCommand::execute() {
    if (!_model.isCollectable()) return;
    showWaitIfSlow("FreeChestOpenCommand");
    await(_requests.sendEach("openChest", {{"numGems", "0"}, {"chestIdx", "0"}, {"type", ChestTypes::FREE}}),
          "Error opening free chest slot: 0");
}

void FreeChestOpenCommand::repliedH(const Value& reply) {
    const RewardLootVO loot = _helpers.parseLoot(std::string(ChestTypes::FREE), reply["chestContents"]);
    // Both coin parts count as one sum for analytics and for the check on emptiness: 100 and 20
    // are logged as 120.
    const std::int64_t coins = loot.coinsAmount + loot.bonusCoinsAmount;
    const int stickers = loot.stickerCount();
    // One that was asked for too early is empty.
    if (coins + loot.gemsAmount + stickers > 0) {
        Core::analyticsManager->logEvent("FreeBoxOpened", Value::object({{"type", loot.chestType},
                                                                         {"rewardNumStickers", stickers},
                                                                         {"rewardGems", loot.gemsAmount},
                                                                         {"rewardCoins", coins}}));
        _eventBus.dispatchEvent(events::ChestOpenDialogEvent(loot));
    }
    // Runs for an empty reply too, so the model takes over the server's state even when no loot is
    // shown.
    _model.update(reply["userQuestData"]["fcs"]);
}

void FreeChestOpenCommand::failedH(const Value&) {
    _eventBus.dispatchEvent(events::FreeChestEvent(events::FreeChestEvent::IS_UPDATED));
}

}  // namespace client::chests::commands
