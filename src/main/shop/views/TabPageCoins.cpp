/*
 * Sells coins for gems: a row of packs from the model, with a button below that leads to the page
 * where coins cost money. The packs are read anew at each activation, and a tap opens a
 * confirmation dialog instead of buying at once.
 */
#include "main/shop/views/TabPageCoins.h"

#include "main/Core.h"
#include "main/Dialog.h"
#include "main/shop/events/ShopDialogEvent.h"
#include "main/shop/views/PurchaseCoinsConfirmationDialog.h"

namespace client::shop::views {

// It gives no name, so the shop makes no tab for it, and it is reached by its id.
TabPageCoins::TabPageCoins(const ShopModel& model) : ShopPage({.id = ShopPages::COINS_FOR_CHIPS}), _model(model) {}

// Who has no gems may pay with money.
std::shared_ptr<UIObject> TabPageCoins::createFoot() {
    _money = _theme->button(_textureGroup, local("Buy Coins with"),
                            {.mode = DefaultButtonModes::PURCHASE,
                             .contexts = {StyleContextTypes::DIALOG},
                             .id = ButtonIDs::LEGACY_SHOP,
                             .types = {SpecialisedButtonTypes::ICON_TEXT_DOLLAR}});
    _money->signalClicked.add(this, [this] {
        // Goes by way of an event instead of turning the page itself, and passes on the model's
        // source.
        Core::eventBus->dispatchEvent(ShopDialogEvent(ShopDialogEvent::OPEN, _model.source, ShopPages::COINS));
    });
    return _money->getUI();
}

void TabPageCoins::activate() {
    std::vector<std::shared_ptr<ShopTile>> tiles;
    // Of 8 packs the first 6 are shown; with none the row stays empty.
    const std::size_t count = std::min(_model.tabPageVOCoins.size(), TILES);
    for (std::size_t index = 0; index < count; ++index) tiles.push_back(createTile(index));
    showTiles(std::move(tiles), UIObjectIDs::TAB_PAGE_COINS_ITEM_HBOX);
}

std::shared_ptr<ShopTile> TabPageCoins::createTile(std::size_t index) const {
    const TabPageVOCoins& pack = _model.tabPageVOCoins[index];
    Item mark;
    // There is room for one tag: a pack that is both shows "Most Popular", and one that is neither
    // leaves the mark null, which the tile skips.
    if (pack.bestValue) mark = tag("Tag", "Best Value");
    if (pack.mostPopular) mark = tag("Tag", "Most Popular");
    return tile("Background_1", UIObjectIDs::TAB_PAGE_COINS_ITEM,
                {picture("shop.tabPageCoins.Coins_" + std::to_string(index), UIObjectIDs::SHOP_TILE_ICON_UIBOX),
                 row(UIObjectIDs::SHOP_TILE_TOP_FIELD_HBOX,
                     {text(amountText(pack.amount), TextStyleIDs::TAB_PAGE_COINS_TILE_DESCRIPTION_TEXT)}),
                 price({row("ShopTile_words", {text(amountText(pack.price), TextStyleIDs::SHOP_TILE_PRICE_TEXT),
                                               _theme->picture("shop.ShopTileGem")})}),
                 mark});
}

void TabPageCoins::tileClickedH(std::size_t index) {
    // The index serves twice, to find the pack and to choose the same picture as on the tile.
    Dialog::open<PurchaseCoinsConfirmationDialog>(Dialog::Turn::PRIORITY, _model.tabPageVOCoins[index], index);
}

}  // namespace client::shop::views
