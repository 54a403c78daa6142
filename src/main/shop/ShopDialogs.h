#pragma once
#include "main/Dialog.h"
#include "main/common/purchasing/managers/keys/KeysModel.h"
#include "main/shop/ShopPages.h"

namespace client::Dialog {

// Resolves once the shop waits for its turn. `source` names who opens it, also to the store's records.
Promise<Opened<DisplayDialog>> openShopDialog(const std::string& source, std::string_view page = ShopPages::COINS,
                                              Turn turn = Turn::LAST);

// These come at once, over the shop too.
void openKeyTradeIn(const common::purchasing::managers::keys::KeyTradeInVO& offer);  // or tells that he lacks the keys
void openNotEnoughKeysDialog();
void openNotEnoughGemsDialog(bool isShopOpen);

}  // namespace client::Dialog
