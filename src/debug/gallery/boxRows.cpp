#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/chests/ChestDialogs.h"
#include "main/chests/enums/ChestTypes.h"
#include "main/chests/events/ChestOpenDialogEvent.h"
#include "main/chests/helpers/ChestLootItemHelpers.h"

namespace debug::gallery {

namespace {

const ChestVO DIAMOND_BOX{.type = "diamond",
                          .price = 250,
                          .secsToBake = 12 * 3600,
                          .minCoins = 10000,
                          .maxCoins = 10000,
                          .totalStickers = 45,
                          .minRares = 9,
                          .minEpics = 3};

void openBox() {
    const Value contents = Value::object(
        {{"coins", 4000}, {"bonus_coins", 400}, {"gems", 5}, {"stickers", Value::list({"3", "3", "27", "38"})}});
    const auto& helpers = Core::injector->getInstance<ChestLootItemHelpers>();
    LootItems items = helpers.createLootItemsToShowFromLootVO(helpers.parseLoot("platinum", contents));
    for (const LootItem& item : items) item->collected = true;  // nobody has won this
    Dialog::openChestOpenDialog(items, "platinum");
}

}  // namespace

GalleryRows boxRows() {
    return {
        {"AnnouncePrizeBoxAwardedDialog",
         [] {
             for (const std::string_view type : ChestTypes::ALL) Dialog::openChestAwardedDialog(std::string(type));
         }},
        {"ChestOpenDialog", openBox},
        {"OpenChestsWithGemsConfirmationDialog",
         [] {
             Dialog::openOpenChestsWithGemsConfirmationDialog(
                 {.type = "gold", .state = ChestSlotStateTypesEnum::OPEN_NOW, .openNowPrice = 6});
         }},
        {"PurchaseChestConfirmationDialog", [] { Dialog::openChestBuyConfirmationDialog(DIAMOND_BOX); }},
        {"ChestInfoDialog", [] { Dialog::openChestInfoDialog(0, DIAMOND_BOX); }},
    };
}

}  // namespace debug::gallery
