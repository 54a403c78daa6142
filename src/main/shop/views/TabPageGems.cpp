#include "main/shop/views/TabPageGems.h"

namespace client::shop::views {

TabPageGems::TabPageGems(const GemsModel& gems, const ItemBuyer& store, IPurchaseController& purchases)
    : MoneyPage({ShopPages::CHIPS, "Chips", SpecialisedButtonTypes::ICON_TEXT_GEMS}, store, purchases),
      _packs(gems.storeGemPricePoints()) {}

void TabPageGems::activate() {
    std::vector<std::shared_ptr<ShopTile>> tiles;
    for (std::size_t index = 0; index < std::min(_packs.size(), TILES); ++index) tiles.push_back(createTile(index));
    showTiles(std::move(tiles), UIObjectIDs::TAB_PAGE_GEMS_ITEM_HBOX);
}

std::shared_ptr<ShopTile> TabPageGems::createTile(std::size_t index) const {
    const auto& pack = *_packs[index];
    Item mark;
    if (index == bestValueOf(_packs)) mark = tag("Tag", "Best Value");
    if (index == _packs.size() / 2) mark = tag("Tag", "Most Popular");
    return tile("Background_1", UIObjectIDs::TAB_PAGE_COINS_ITEM,
                {picture("shop.tabPageGems.GemsPile_" + std::to_string(index), UIObjectIDs::SHOP_TILE_ICON_UIQUAD),
                 row(UIObjectIDs::SHOP_TILE_TOP_FIELD_HBOX,
                     {text(digits(pack.gems), TextStyleIDs::TAB_PAGE_GEMS_TILE_DESCRIPTION_TEXT)}),
                 price({text(priceOf(pack), TextStyleIDs::SHOP_TILE_PRICE_TEXT)}), mark});
}

void TabPageGems::tileClickedH(std::size_t index) {
    buy(_packs[index], "GEM_SHOP_PURCHASE_SOURCE");
}

}  // namespace client::shop::views
