/*
 * Lets other code open the dialogs about boxes without including their classes, which are only
 * declared here and stay behind the functions' return types.
 */
#pragma once
#include "main/Dialog.h"
#include "main/chests/vos/ChestLootItemVO.h"
#include "main/chests/vos/ChestSlotVO.h"
#include "main/chests/vos/ChestVO.h"

// clang-format off
namespace client::chests::views {
// A caller that wants to use a dialog's own members has to include the header of that dialog.
class AnnouncePrizeBoxAwardedDialog; class ChestInfoDialog; class ChestOpenDialog; class OpenChestsWithGemsConfirmationDialog;
class PurchaseChestConfirmationDialog;
}
// clang-format on

namespace client::Dialog {

Opened<chests::views::AnnouncePrizeBoxAwardedDialog> openChestAwardedDialog(const std::string& boxType);
Opened<chests::views::ChestInfoDialog> openChestInfoDialog(int slotId, const ChestVO& box);
// Takes over the items and the type: a caller that is done with them can move them in.
Opened<chests::views::ChestOpenDialog> openChestOpenDialog(LootItems items, std::string boxType);
Opened<chests::views::OpenChestsWithGemsConfirmationDialog> openOpenChestsWithGemsConfirmationDialog(
    const ChestSlotVO& slot);
Opened<chests::views::PurchaseChestConfirmationDialog> openChestBuyConfirmationDialog(const ChestVO& box);

}  // namespace client::Dialog
