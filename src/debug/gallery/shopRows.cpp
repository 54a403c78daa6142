/*
 * Builds the gallery rows for the shop and for its confirmation, key and shortage dialogs. The
 * rows that open the shop itself differ only in the page they ask for. The confirmations get
 * made-up amounts, except the one for stickers, which needs a real offer from ShopModel and does
 * nothing without one.
 */
#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/shop/ShopDialogs.h"
#include "main/shop/models/ShopModel.h"
#include "main/shop/views/KeyPerformTradeInDialog.h"
#include "main/shop/views/KeyTradeInPerformedDialog.h"
#include "main/shop/views/PurchaseCoinsConfirmationDialog.h"
#include "main/shop/views/PurchaseStickersConfirmationDialog.h"

namespace debug::gallery {

GalleryRows shopRows() {
    using namespace client::shop::views;
    // FIRST is a local name for the PRIORITY turn. It is static so that the lambdas can use it
    // without a capture.
    static constexpr Dialog::Turn FIRST = Dialog::Turn::PRIORITY;
    // Labels and page constants use different words: Gems opens CHIPS, Stickers opens PRIZES,
    // Chests opens BOXES and Coins opens COINS_FOR_CHIPS, while the plain ShopDialog row opens
    // COINS.
    return {
        {"ShopDialog", [] { Dialog::openShopDialog("debug_menu", ShopPages::COINS, FIRST); }},
        {"ShopDialog Gems", [] { Dialog::openShopDialog("debug_menu", ShopPages::CHIPS, FIRST); }},
        {"ShopDialog Stickers", [] { Dialog::openShopDialog("debug_menu", ShopPages::PRIZES, FIRST); }},
        {"ShopDialog Chests", [] { Dialog::openShopDialog("debug_menu", ShopPages::BOXES, FIRST); }},
        {"ShopDialog Coins", [] { Dialog::openShopDialog("debug_menu", ShopPages::COINS_FOR_CHIPS, FIRST); }},
        {"ShopDialog Keys", [] { Dialog::openShopDialog("debug_menu", ShopPages::KEYS, FIRST); }},
        {"ShopDialog Extras", [] { Dialog::openShopDialog("debug_menu", ShopPages::EXTRAS, FIRST); }},
        {"KeyPerformTradeInDialog",
         [] {
             // A made-up trade of 5 and 10000, filled in by position, so the order of the fields
             // matters. The row for the performed trade shows the same 10000.
             Dialog::open<KeyPerformTradeInDialog>(FIRST, KeyPerformTradeInDialog::KeyTradeInVO{5, 10000});
         }},
        {"KeyTradeInPerformedDialog", [] { Dialog::open<KeyTradeInPerformedDialog>(FIRST, 10000); }},
        {"NotEnoughKeysDialog", [] { Dialog::openNotEnoughKeysDialog(); }},
        {"NotEnoughGemsDialog Shop", [] { Dialog::openNotEnoughGemsDialog(true); }},
        {"NotEnoughGemsDialog NonShop", [] { Dialog::openNotEnoughGemsDialog(false); }},
        {"PurchaseCoinsConfirmationDialog",
         [] { Dialog::open<PurchaseCoinsConfirmationDialog>(FIRST, TabPageVOCoins{.amount = 100, .price = 1300}, 0); }},
        {"PurchaseStickersConfirmationDialog",
         [] {
             const auto& offers = Core::injector->getInstance<ShopModel>().purchaseStickersVOs;
             // Guards front(), which must not be called on an empty list. Only the sticker id of
             // the first offer goes to the dialog.
             if (!offers.empty()) Dialog::open<PurchaseStickersConfirmationDialog>(FIRST, offers.front().stickerVO->id);
         }},
    };
}

}  // namespace debug::gallery
