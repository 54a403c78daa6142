#include "main/shop/commands/PurchaseCoinsCommand.h"

#include "main/data/PlayerData.h"
#include "main/shop/ShopDialogs.h"

namespace client::shop::commands {

void PurchaseCoinsCommand::execute() {
    if (player().getGems()->get() < _pack.price) return Dialog::openNotEnoughGemsDialog(true);
    exchange("purchaseCoinsWithGems", {{"numGems", _pack.price}, {"expectedCoins", _pack.amount}});
}

void PurchaseCoinsCommand::exchangedH(const Value& reply) {
    player().getGems()->subtract(reply["gemsSpent"].number());
    player().getCoins()->add(static_cast<double>(_pack.amount));
}

}  // namespace client::shop::commands
