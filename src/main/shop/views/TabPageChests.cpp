/*
 * Offers prize boxes for gems, one tile for each, and turns a tap into the START of a
 * PurchaseChestEvent. No balance is checked and no dialog asked for here; that is left to whoever
 * hears the event.
 */
#include "main/shop/views/TabPageChests.h"

#include "main/chests/events/PurchaseChestEvent.h"
#include "main/ui/dialogs/Anchor.h"

namespace client::shop::views {

// The boxes are copied once, so a later change of the model's list can't shift what a tile's index
// means.
TabPageChests::TabPageChests(const ShopModel& model, EventDispatcher& eventBus)
    : ShopPage({ShopPages::BOXES, "Boxes", SpecialisedButtonTypes::ICON_TEXT_CHESTS}),
      _boxes(model.getPurchasableChests()),
      _eventBus(eventBus) {}

std::shared_ptr<UIObject> TabPageChests::createNote() {
    return text(local("Purchased prize boxes open immediately!"), TextStyleIDs::TAB_PAGE_LABEL);
}

void TabPageChests::activate() {
    std::vector<std::shared_ptr<ShopTile>> tiles;
    // Tiles are made in the order of _boxes, which tileClickedH relies on to find the box again.
    for (const ChestVO& box : _boxes) tiles.push_back(createTile(box));
    showTiles(std::move(tiles), UIObjectIDs::TAB_PAGE_CHESTS_ITEM_HBOX);
}

std::shared_ptr<ShopTile> TabPageChests::createTile(const ChestVO& box) const {
    const auto face = ui::dialogs::anchor({_theme->picture("chests.glow"), _theme->picture("chests." + box.type)});
    return tile("Background_2", UIObjectIDs::TAB_PAGE_CHESTS_ITEM,
                {light(), _theme->styled(face, UIObjectIDs::SHOP_TILE_ICON_CHESTS),
                 row(UIObjectIDs::SHOP_TILE_TOP_FIELD_HBOX,
                     {text(local(box.name()), TextStyleIDs::TAB_PAGE_CHESTS_TILE_DESCRIPTION_TEXT)}),
                 price({row("ShopTile_words", {text(amountText(box.price), TextStyleIDs::TAB_PAGE_CHESTS_PRICE),
                                               _theme->picture("shop.ShopTileGem")})},
                       WIDE_PRICE)});
}

void TabPageChests::tileClickedH(std::size_t index) {
    using chests::events::PurchaseChestEvent;
    _eventBus.dispatchEvent(PurchaseChestEvent(PurchaseChestEvent::START, _boxes[index]));
}

}  // namespace client::shop::views
