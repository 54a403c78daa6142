#include "main/prizes/commands/TierRewardCompleteCommand.h"

#include "main/Core.h"
#include "main/data/CollectionUserMachineProgress.h"
#include "main/prizes/PrizeDialogs.h"
#include "main/prizes/models/PrizeRewardVO.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"

namespace client::prizes::commands {

void TierRewardCompleteCommand::execute() {
    _context.detain(*this);
    _loading = Dialog::openLoading("TierRewardCompleteCommand");
    _requests.send("collectTierReward", {{"sm", _machine->getMachineId()}})
        .then(this, &TierRewardCompleteCommand::repliedH)
        .otherwise(this, &TierRewardCompleteCommand::failedH);
}

void TierRewardCompleteCommand::repliedH(const Value& reply) {
    const Hold hold(*this);
    const PrizeReward reward = PrizeRewardVO::read(reply, _machine->getMachineId());
    if (!reward || reward->type != PrizeRewardVO::COINS) return failedH(reply);
    _context.release(*this);
    _loading->close();
    Dialog::openPrizes_TierCompleteDialog(_machine, reward->value);
}

void TierRewardCompleteCommand::failedH(const Value& error) {
    const Hold hold(*this);
    Log::debug(this, "No reward for a complete tier: ", error);
    _context.release(*this);
    _loading->close();
    Dialog::openError(ui::dialogs::error::ErrorDialogProperties(Core::localString->load("TIER UP SERVER ERROR")));
}

}  // namespace client::prizes::commands
