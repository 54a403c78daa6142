/*
 * Gives the game plain functions to open the shop and its smaller dialogs. The shop goes through
 * the injected opener and comes later, by promise, while the others open directly with the
 * priority turn.
 */
#include "main/shop/ShopDialogs.h"

#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/shop/BuyCoinsDialogOpener.h"
#include "main/shop/views/GoToShopDialogs.h"
#include "main/shop/views/KeyPerformTradeInDialog.h"

namespace client::Dialog {

Promise<Opened<DisplayDialog>> openShopDialog(const std::string& source, std::string_view page, Turn turn) {
    return Core::injector->getInstance<shop::BuyCoinsDialogOpener>().openDialog(source, page, turn);
}

void openKeyTradeIn(const common::purchasing::managers::keys::KeyTradeInVO& offer) {
    // Exactly enough keys will do: for an offer of 10, a player with 9 is turned away and one with
    // 10 goes on.
    if (Core::userManager->currentPlayer()->keysCollected()->get() < offer.keys) return openNotEnoughKeysDialog();
    open<shop::views::KeyPerformTradeInDialog>(Turn::PRIORITY, offer);
}

void openNotEnoughKeysDialog() {
    open<shop::views::NotEnoughKeysDialog>(Turn::PRIORITY);
}

void openNotEnoughGemsDialog(bool isShopOpen) {
    open<shop::views::NotEnoughGemsDialog>(Turn::PRIORITY, isShopOpen);
}

}  // namespace client::Dialog
