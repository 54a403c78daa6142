#include "main/chests/commands/FreeChestOpenCommand.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/net/GameRequestManager.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "rigwork/Context.h"

namespace client::chests::commands {

void FreeChestOpenCommand::execute() {
    if (!_model.isCollectable()) return;
    _context.detain(*this);
    _requests.send("openChest", {{"numGems", "0"}, {"chestIdx", "0"}, {"type", "free"}})
        .then(this, &FreeChestOpenCommand::repliedH)
        .otherwise(this, &FreeChestOpenCommand::failedH);
}

// One that was asked for too early is empty.
void FreeChestOpenCommand::repliedH(const Value& reply) {
    const Value& loot = reply["chestContents"];
    const std::int64_t coins = loot["coins"].whole() + loot["bonus_coins"].whole();
    const std::int64_t gems = loot["gems"].whole();
    if (coins > 0) Gui::iconSwarm->coinSwarm(_place, coins, coins);
    if (gems > 0) Gui::iconSwarm->gemSwarm(_place, gems);
    Core::analyticsManager->logEvent(
        "FreeBoxOpened",
        Value::object({{"type", "free"}, {"rewardNumStickers", 0}, {"rewardGems", gems}, {"rewardCoins", coins}}));
    _model.update(reply["userQuestData"]["fcs"]);
    _context.release(*this);
}

void FreeChestOpenCommand::failedH(const Value& error) {
    Log::debug(this, "Error opening free chest slot: ", error);
    _eventBus.dispatchEvent(events::FreeChestEvent(events::FreeChestEvent::IS_UPDATED));
    _context.release(*this);
}

}  // namespace client::chests::commands
