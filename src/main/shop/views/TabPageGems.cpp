/*
 * Sells packs of gems for money on the frame that PacksPage provides. The list of packs is taken
 * from the model in the constructor, and one index links the tile, its picture and the pack that a
 * click buys.
 */
#include "main/shop/views/TabPageGems.h"

namespace client::shop::views {

using playersegmentationoffers::models::PlayerSegmentationOfferTypes;

TabPageGems::TabPageGems(const GemsModel& gems, const ItemBuyer& store, IPurchaseController& purchases,
                         std::shared_ptr<PageOffers> offers)
    : PacksPage({ShopPages::CHIPS, "Chips", SpecialisedButtonTypes::ICON_TEXT_GEMS},
                {.row = UIObjectIDs::TAB_PAGE_GEMS_ITEM_HBOX,
                 .strip = "TabPageGemsHeaderUI",
                 .highlightType = PlayerSegmentationOfferTypes::TYPE_BUYGEMS_HIGHLIGHT},
                store, purchases, std::move(offers)),
      _packs(gems.storeGemPricePoints()) {}

ShopPage::Item TabPageGems::pictureOf(std::size_t index) const {
    return picture("shop.tabPageGems.GemsPile_" + std::to_string(index), UIObjectIDs::SHOP_TILE_ICON_UIQUAD);
}

std::shared_ptr<ShopTile> TabPageGems::createTile(std::size_t index) const {
    const auto& pack = *_packs[index];
    Item mark;
    // The second test overwrites the first, so a pack that is both gets "Most Popular". With 5
    // packs the middle is index 2; if that is also the best value, no tile says "Best Value".
    if (index == bestValueOf(_packs)) mark = tag("Tag", "Best Value");
    if (index == _packs.size() / 2) mark = tag("Tag", "Most Popular");
    return tile("Background_1", UIObjectIDs::TAB_PAGE_COINS_ITEM,
                {pictureOf(index),
                 row(UIObjectIDs::SHOP_TILE_TOP_FIELD_HBOX,
                     {text(amountText(pack.gems), TextStyleIDs::TAB_PAGE_GEMS_TILE_DESCRIPTION_TEXT)}),
                 price({text(priceOf(pack), TextStyleIDs::SHOP_TILE_PRICE_TEXT)}), mark});
}

void TabPageGems::tileClickedH(std::size_t index) {
    // The purchase carries a fixed source, whatever way the player took to this page.
    buy(_packs[index], "GEM_SHOP_PURCHASE_SOURCE");
}

}  // namespace client::shop::views
