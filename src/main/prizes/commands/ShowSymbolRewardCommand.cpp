#include "main/prizes/commands/ShowSymbolRewardCommand.h"

#include "main/prizes/PrizeDialogs.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"

namespace client::prizes::commands {

void ShowSymbolRewardCommand::execute() {
    _context.detain(*this);
    _model.collectionUserSymbolProgress = _symbol;
    _loading = Dialog::openLoading("ShowSymbolRewardCommand");
    _service.loadCollectSymbolRewardData()
        .then(this, &ShowSymbolRewardCommand::loadedH)
        .otherwise(this, &ShowSymbolRewardCommand::failedH);
}

void ShowSymbolRewardCommand::loadedH(const PrizeReward& reward) {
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
