/*
 * Supplies the gallery rows for prize box dialogs, with made-up boxes and contents. The purchase
 * and information rows show the two constant boxes, while openBox() sends sample loot through the
 * game's own helpers to get the items that its dialog shows.
 */
#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/chests/ChestDialogs.h"
#include "main/chests/enums/ChestTypes.h"
#include "main/chests/events/ChestOpenDialogEvent.h"
#include "main/chests/helpers/ChestLootItemHelpers.h"

namespace debug::gallery {

namespace {

const ChestVO SOLD_BOX{.type = "emerald", .price = 1600, .minCoins = 2000, .maxCoins = 2000};
// The baking time is written as hours times 3600, so this box takes 7200 seconds, or two hours.
const ChestVO HELD_BOX{.type = "emerald",
                       .price = 48,
                       .secsToBake = 2 * 3600,
                       .minCoins = 1000,
                       .maxCoins = 1000,
                       .totalStickers = 20,
                       .minRares = 5,
                       .minEpics = 3};

void openBox() {
    const Value contents = Value::object(
        {{"coins", 12300}, {"bonus_coins", 1100}, {"gems", 130}, {"stickers", Value::list({"17", "30", "3"})}});
    const auto& helpers = Core::injector->getInstance<ChestLootItemHelpers>();
    LootItems items = helpers.createLootItemsToShowFromLootVO(helpers.parseLoot("emerald", contents));
    // The items are marked through their pointers before the dialog receives the list.
    for (const LootItem& item : items) item->collected = true;  // nobody has won this
    Dialog::openChestOpenDialog(items, "emerald");
}

}  // namespace

GalleryRows boxRows() {
    return {
        {"AnnouncePrizeBoxAwardedDialog",
         [] {
             // This one row asks for a dialog for each type in ChestTypes::ALL, in that order.
             for (const std::string_view type : ChestTypes::ALL) Dialog::openChestAwardedDialog(std::string(type));
         }},
        {"ChestOpenDialog", openBox},
        {"OpenChestsWithGemsConfirmationDialog",
         [] {
             Dialog::openOpenChestsWithGemsConfirmationDialog(
                 {.type = "gold", .state = ChestSlotStateTypesEnum::OPEN_NOW, .openNowPrice = 6});
         }},
        {"PurchaseChestConfirmationDialog", [] { Dialog::openChestBuyConfirmationDialog(SOLD_BOX); }},
        {"ChestInfoDialog", [] { Dialog::openChestInfoDialog(0, HELD_BOX); }},
    };
}

}  // namespace debug::gallery
