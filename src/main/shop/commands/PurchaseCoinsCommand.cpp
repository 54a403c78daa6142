/*
 * Buys a pack of coins for gems, with a check before the request and the booking after the reply.
 */
#include "main/shop/commands/PurchaseCoinsCommand.h"

#include "main/data/PlayerData.h"
#include "main/shop/ShopDialogs.h"

namespace client::shop::commands {

void PurchaseCoinsCommand::execute() {
    // Leaves before the wait is shown and anything is sent.
    if (_users.currentPlayer()->getGems()->get() < _pack.price) return Dialog::openNotEnoughGemsDialog(true);
    showWait("purchaseCoinsWithGems");
    await(_requests.sendEach("purchaseCoinsWithGems", {{"numGems", _pack.price}, {"expectedCoins", _pack.amount}}),
          "Error purchasing coins for " + std::to_string(_pack.price) + " gems. Reason: ");
}

void PurchaseCoinsCommand::repliedH(const Value& reply) {
    // The server's figure is what gets subtracted, and the price of the pack counts only if the
    // reply has none.
    const double gemsSpent = reply["gemsSpent"].number(_pack.price);
    if (gemsSpent == 0) return;  // they went for something else meanwhile
    _users.currentPlayer()->getGems()->subtract(gemsSpent);
    _users.currentPlayer()->getCoins()->add(static_cast<double>(_pack.amount));
}

}  // namespace client::shop::commands
