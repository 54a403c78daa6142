/*
 * Fetches the last mystery prize pack and turns its prizes into pending ones, then settles them in
 * one of two ways. The request sent by initialise ends in deliverH; when it fails, the dialog
 * closes without a message. In debug mode makeUpReply supplies the reply, which takes the same
 * path through the request manager.
 */
#include "main/ui/dialogs/buycredit/AnnounceBuyPrizesDialog.h"

#include "base/Random.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/net/GameRequest.h"
#include "main/net/GameRequestManager.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"

namespace client::ui::dialogs::buycredit {

AnnounceBuyPrizesDialog::AnnounceBuyPrizesDialog(int machineId, int addedPrizes, bool debugDialog)
    : _machineId(machineId), _addedPrizes(addedPrizes), _debugDialog(debugDialog) {
    Log::debug(this,
               "payoutTxn machineId " + std::to_string(machineId) + ", addedPrizes: " + std::to_string(addedPrizes));
}

void AnnounceBuyPrizesDialog::initialise() {
    initialiseDisplay(create<Container2d>());
    const auto request = create<GameRequest>(Value::object({{"m", "lastMysteryPrizePack"}}));
    if (_debugDialog) request->setSpoofResponse(makeUpReply());
    Core::gameRequestManager->executeRequest(request)
        .then(this, &AnnounceBuyPrizesDialog::deliverH)
        .otherwise(this, [this](const Value&) { close(); });
}

// Writes the same comma-separated "prize" text that deliverH reads. Symbols are drawn
// independently, so three prizes may come out as "7,2,7". An unknown machine, or one without
// symbols, gives an empty text and so no prizes.
Value AnnounceBuyPrizesDialog::makeUpReply() const {
    const auto machine = Core::injector->getInstance<MachinesModel>().getThemeDataById(_machineId);
    std::string prizes;
    for (int i = 0; machine && machine->getNumberofSymbols() > 0 && i < _addedPrizes; ++i) {
        const std::size_t drawn = base::randomBelow(machine->getNumberofSymbols());
        prizes += (i > 0 ? "," : "") + std::to_string(machine->getPrizeSymbolList()[drawn]);
    }
    return Value::object({{"prize", prizes}});
}

void AnnounceBuyPrizesDialog::deliverH(const Value& reply) {
    data::CollectionUserProgress& progress = *Core::collectionUserProgress;
    std::vector<::machine::fountain::MachinePrizeSymbol> prizes;
    for (const std::string& id : base::text::split(reply["prize"].text(), ",")) {
        // Skips empty pieces, so a reply without prizes registers nothing.
        if (id.empty()) continue;
        prizes.push_back({.symbolId = base::number::toInt32(id), .machineId = _machineId});
        progress.registerPendingPrize(_machineId, prizes.back().symbolId);
    }
    if (Core::injector->getInstance<MachinesModel>().getCurrentMachineId() == _machineId) {
        // Here no award is made and the prizes stay pending; the dialog remains open until the
        // overlay signals that they have been spawned.
        Gui::fountainOverlay->spawnPrizeSet(prizes)->signalPrizesSpawned.add(this, closing());
        return;
    }
    for (const auto& prize : prizes) progress.awardPendingPrize(_machineId, prize.symbolId);
    Gui::touchTip->openTip(local("Prizes have now been added to your account!"), 2);
    close();
}

}  // namespace client::ui::dialogs::buycredit
