#include "main/shop/commands/KeyTradeInConfirmedCommand.h"

#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/net/GameRequestManager.h"
#include "main/shop/views/KeyTradeInPerformedDialog.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"
#include "rigwork/Context.h"

namespace client::shop::commands {

void KeyTradeInConfirmedCommand::execute() {
    _context.detain(*this);
    _wait = Dialog::openLoading("KeyTradeInConfirmedCommand");
    _requests.send("tradeInMachineKeys", {{"numKeys", _offer.keys}, {"expectedCoins", _offer.coins}})
        .then(this, &KeyTradeInConfirmedCommand::repliedH)
        .otherwise(this, [this](const Value& error) {
            Log::debug(this, "Error trading in keys. Reason: ", error);
            end();
        });
}

void KeyTradeInConfirmedCommand::repliedH() {
    _users.currentPlayer()->keysCollected()->subtract(_offer.keys);
    _users.currentPlayer()->getCoins()->add(static_cast<double>(_offer.coins));
    Dialog::open<views::KeyTradeInPerformedDialog>(Dialog::Turn::PRIORITY, _offer.coins);
    end();
}

void KeyTradeInConfirmedCommand::end() {
    if (const auto wait = _wait.lock()) wait->close();
    _context.release(*this);
}

}  // namespace client::shop::commands
