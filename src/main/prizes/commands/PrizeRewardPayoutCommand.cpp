#include "main/prizes/commands/PrizeRewardPayoutCommand.h"

#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/common/purchasing/managers/MultiXpManager.h"
#include "main/data/CollectionUserProgress.h"
#include "main/ui/panels/coinswarm/Balances.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

namespace client::prizes::commands {

void PrizeRewardPayoutCommand::execute() {
    const PrizeReward reward = std::exchange(_model.prizeRewardVO, nullptr);
    if (!reward) return;
    if (reward->type == PrizeRewardVO::COINS) {
        Gui::iconSwarm->coinSwarm({Core::screenWidth / 2, Core::screenHeight / 2}, reward->value);
    } else if (reward->type == PrizeRewardVO::PRIZE_SYMBOLS) {
        throwPrizes(*reward);
    } else if (reward->type == PrizeRewardVO::DOUBLE_XP) {
        Core::multiXpManager->sendActivateDXpMessage();
    } else if (reward->type == PrizeRewardVO::XP) {
        ui::panels::coinswarm::Balances::addXp(reward->value);
    }
}

void PrizeRewardPayoutCommand::throwPrizes(const PrizeRewardVO& reward) {
    std::vector<::machine::fountain::MachinePrizeSymbol> prizes;
    for (const int symbol : reward.addedPrizes) {
        Core::collectionUserProgress->registerPendingPrize(reward.machineID, symbol);
        prizes.push_back({.symbolId = symbol, .machineId = reward.machineID});
    }
    Gui::fountainOverlay->spawnPrizeSet(prizes, /*spawnDelay=*/true);
}

}  // namespace client::prizes::commands
