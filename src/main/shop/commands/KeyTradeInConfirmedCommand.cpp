/*
 * Trades keys for coins: execute() sends the offer, and repliedH() changes the player's amounts
 * only after the server has replied.
 */
#include "main/shop/commands/KeyTradeInConfirmedCommand.h"

#include "main/Dialog.h"
#include "main/data/PlayerData.h"
#include "main/shop/views/KeyTradeInPerformedDialog.h"

namespace client::shop::commands {

void KeyTradeInConfirmedCommand::execute() {
    showWait("tradeInMachineKeys");
    await(_requests.send("tradeInMachineKeys", {{"numKeys", _offer.keys}, {"expectedCoins", _offer.coins}}));
}

void KeyTradeInConfirmedCommand::repliedH(const Value& reply) {
    // Without keysSpent in the reply the full price counts as spent, so only a 0 stops the
    // booking.
    if (reply["keysSpent"].whole(_offer.keys) == 0) return;  // they went for a machine meanwhile
    _users.currentPlayer()->keysCollected()->subtract(_offer.keys);
    _users.currentPlayer()->getCoins()->add(static_cast<double>(_offer.coins));
    Dialog::open<views::KeyTradeInPerformedDialog>(Dialog::Turn::PRIORITY, _offer.coins);
}

}  // namespace client::shop::commands
