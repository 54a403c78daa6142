/*
 * Asks the server for a tier's reward and opens the dialog with its coins. The machine's id goes
 * out in the request, and the reply comes back through repliedH, or through failedH, which shows
 * an error dialog.
 */
#include "main/prizes/commands/TierRewardCompleteCommand.h"

#include "main/Core.h"
#include "main/data/CollectionUserMachineProgress.h"
#include "main/prizes/PrizeDialogs.h"
#include "main/prizes/models/PrizeRewardVO.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"

namespace client::prizes::commands {

void TierRewardCompleteCommand::execute() {
    showWait("TierRewardCompleteCommand");
    await(_requests.sendEach("collectTierReward", {{"sm", _machine->getMachineId()}}));
}

void TierRewardCompleteCommand::repliedH(const Value& reply) {
    const auto prizes = reply["prizes"].items();
    // Takes the first coin entry wherever it stands: an "xp" entry followed by "coins" with
    // addedCredits 500 opens the dialog with 500. A reply without coins, even an otherwise valid
    // one, is treated as a failure.
    const auto coins =
        std::ranges::find(prizes, PrizeRewardVO::COINS, [](const Value& prize) { return prize["type"].text(); });
    if (coins == prizes.end()) return failedH(reply);
    Dialog::openPrizes_TierCompleteDialog(_machine, (*coins)["addedCredits"].whole());
}

void TierRewardCompleteCommand::failedH(const Value&) {
    Dialog::openError(ui::dialogs::error::ErrorDialogProperties(Core::localString->load("TIER UP SERVER ERROR")));
}

}  // namespace client::prizes::commands
