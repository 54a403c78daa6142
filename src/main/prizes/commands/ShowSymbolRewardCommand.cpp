/*
 * Runs the steps between collecting a set and seeing its box. It puts the set in the model, shows
 * a loading dialog, lets the inbox finish sending, then asks PrizeService for the reward. Success
 * opens the reward dialog and failure undoes the collecting; both release the command and close
 * the loading dialog.
 */
#include "main/prizes/commands/ShowSymbolRewardCommand.h"

#include "main/Core.h"
#include "main/fb/RequestInManager.h"
#include "main/prizes/PrizeDialogs.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"

namespace client::prizes::commands {

void ShowSymbolRewardCommand::execute() {
    // The replies come after execute() has returned, so the context must keep the command until
    // loadedH or failedH releases it.
    _context.detain(*this);
    // Must precede the request, since PrizeService reads the machine and symbol from the model.
    _model.collectionUserSymbolProgress = _symbol;
    _loading = Dialog::openLoading("ShowSymbolRewardCommand");
    askForReward();
}

// A friend's prize may have completed the set, and the server counts it only when it hears that it was accepted.
void ShowSymbolRewardCommand::askForReward() {
    if (RequestInManager* const inbox = Core::requestInManager) {
        inbox->sendNextBatch();
        if (inbox->isRequestInProgress()) {
            inbox->signalSaveRequestComplete.add(this, &ShowSymbolRewardCommand::askForReward);
            return;
        }
        // Ends the listening of an earlier wait, so that later saves don't ask for the reward
        // again.
        inbox->signalSaveRequestComplete.remove(this, &ShowSymbolRewardCommand::askForReward);
    }
    _service.loadCollectSymbolRewardData()
        .then(this, &ShowSymbolRewardCommand::loadedH)
        .otherwise(this, &ShowSymbolRewardCommand::failedH);
}

void ShowSymbolRewardCommand::loadedH(const PrizeReward& reward) {
    // Keeps the command alive to the end of the handler, as release() may drop the last other
    // owner while members are still needed.
    const Hold hold(*this);
    _context.release(*this);
    _loading->close();
    Dialog::openCollectSymbolRewardDialog(reward);
}

void ShowSymbolRewardCommand::failedH(const Value& error) {
    const Hold hold(*this);
    Log::debug(this, "No reward for a complete set: ", error);
    _context.release(*this);
    _loading->close();
    _symbol->undoCollect();
}

}  // namespace client::prizes::commands
