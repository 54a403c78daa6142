/*
 * Turns a reward into its effect by its type: a coin swarm, thrown prize symbols, double XP or
 * added XP. Other types, such as a coin offer or the level-up multiplier, fall through and do
 * nothing here. The command works from its own shared copy of the reward pointer.
 */
#include "main/prizes/commands/PrizeRewardPayoutCommand.h"

#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/data/CollectionUserProgress.h"
#include "main/ui/dialogs/multiXp/startDoubleXp.h"
#include "main/ui/panels/coinswarm/Balances.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

namespace client::prizes::commands {

void PrizeRewardPayoutCommand::execute() {
    if (_reward->type == PrizeRewardVO::COINS) {
        Gui::iconSwarm->coinSwarm(_reward->value);
    } else if (_reward->type == PrizeRewardVO::PRIZE_SYMBOLS) {
        throwPrizes();
    } else if (_reward->type == PrizeRewardVO::DOUBLE_XP) {
        ui::dialogs::multiXp::startDoubleXp();
    } else if (_reward->type == PrizeRewardVO::XP) {
        ui::panels::coinswarm::Balances::addXp(_reward->value);
    }
}

void PrizeRewardPayoutCommand::throwPrizes() const {
    std::vector<::machine::fountain::MachinePrizeSymbol> prizes;
    for (const int symbol : _reward->addedPrizes) {
        // Each symbol is registered as pending before the overlay throws it. A symbol listed twice
        // is registered and thrown twice, so {3, 3, 7} gives three prizes.
        Core::collectionUserProgress->registerPendingPrize(_reward->machineID, symbol);
        prizes.push_back({.symbolId = symbol, .machineId = _reward->machineID});
    }
    Gui::fountainOverlay->spawnPrizeSet(prizes);
}

}  // namespace client::prizes::commands
