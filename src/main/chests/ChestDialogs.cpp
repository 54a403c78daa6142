/*
 * Opens the dialogs about boxes, each by handing its arguments to the common open() together with
 * a turn. The dialogs' own headers are needed here, because open() is instantiated with the
 * complete classes.
 */
#include "main/chests/ChestDialogs.h"

#include "main/chests/views/AnnouncePrizeBoxAwardedDialog.h"
#include "main/chests/views/ChestInfoDialog.h"
#include "main/chests/views/ChestOpenDialog.h"
#include "main/chests/views/OpenChestsWithGemsConfirmationDialog.h"
#include "main/chests/views/PurchaseChestConfirmationDialog.h"

namespace client::Dialog {

using namespace chests::views;

Opened<AnnouncePrizeBoxAwardedDialog> openChestAwardedDialog(const std::string& boxType) {
    // The announcement is the only one here with Turn::LAST; the others, which concern a box being
    // looked at, opened or bought, take Turn::PRIORITY.
    return open<AnnouncePrizeBoxAwardedDialog>(Turn::LAST, boxType);
}

Opened<ChestInfoDialog> openChestInfoDialog(int slotId, const ChestVO& box) {
    return open<ChestInfoDialog>(Turn::PRIORITY, slotId, box);
}

Opened<ChestOpenDialog> openChestOpenDialog(LootItems items, std::string boxType) {
    // Both arguments came by value, so they are moved on instead of being copied again.
    return open<ChestOpenDialog>(Turn::PRIORITY, std::move(items), std::move(boxType));
}

Opened<OpenChestsWithGemsConfirmationDialog> openOpenChestsWithGemsConfirmationDialog(const ChestSlotVO& slot) {
    return open<OpenChestsWithGemsConfirmationDialog>(Turn::PRIORITY, slot);
}

Opened<PurchaseChestConfirmationDialog> openChestBuyConfirmationDialog(const ChestVO& box) {
    return open<PurchaseChestConfirmationDialog>(Turn::PRIORITY, box);
}

}  // namespace client::Dialog
