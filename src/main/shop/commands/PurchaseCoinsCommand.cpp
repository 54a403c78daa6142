#include "main/shop/commands/PurchaseCoinsCommand.h"

#include "main/data/PlayerData.h"
#include "main/shop/ShopDialogs.h"

namespace client::shop::commands {

void PurchaseCoinsCommand::execute() {
    if (player().getGems()->get() < _pack.price) return Dialog::openNotEnoughGemsDialog(true);
    exchange("purchaseCoinsWithGems", {{"numGems", _pack.price}, {"expectedCoins", _pack.amount}});
}

void PurchaseCoinsCommand::exchangedH(const Value& reply) {
    const double gemsSpent = reply["gemsSpent"].number(_pack.price);
    if (gemsSpent == 0) return;  // they went for something else meanwhile
    player().getGems()->subtract(gemsSpent);
    player().getCoins()->add(static_cast<double>(_pack.amount));
}

}  // namespace client::shop::commands
