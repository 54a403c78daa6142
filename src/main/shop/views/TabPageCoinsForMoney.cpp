/*
 * Sells packs of coins for money and shows the bonuses that surround them. The packs are copied
 * from the coin manager once, in the constructor, and from then on the index of a tile is the
 * index of its pack, for the picture, the tag and the purchase alike. The constructor hands the
 * look of the page and the means of buying to PacksPage, while the overrides here fill in the
 * tiles, the note and the foot. The note and the foot read the player's data as they are built, so
 * they hold the texts of that moment.
 */
#include "main/shop/views/TabPageCoinsForMoney.h"

#include "main/Core.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/BenefitPages.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"

namespace client::shop::views {

using playersegmentationoffers::models::PlayerSegmentationOfferTypes;

TabPageCoinsForMoney::TabPageCoinsForMoney(const CoinPurchaseManager& coins, const ShopModel& model,
                                           const ItemBuyer& store, IPurchaseController& purchases,
                                           std::shared_ptr<PageOffers> offers)
    : PacksPage({ShopPages::COINS, "Coins", SpecialisedButtonTypes::ICON_TEXT_COINS},
                {.row = UIObjectIDs::TAB_PAGE_COINS_ITEM_HBOX,
                 .strip = "TabPageCoinsHeaderUI",
                 .highlightType = PlayerSegmentationOfferTypes::TYPE_BUYCOINS_HIGHLIGHT},
                store, purchases, std::move(offers)),
      _model(model),
      _packs(coins.getStorePricePoints()) {}

// What the server has added to the packs, for level, VIP rank and league.
std::shared_ptr<UIObject> TabPageCoinsForMoney::createNote() {
    const data::PlayerData& player = Core::userData->getPlayerData();
    const auto line = create<UIHBox>();
    line->setGap(10);
    // An empty text means that there is no such bonus. Skipping it keeps the line free of empty
    // children, which would each take a gap of 10 and also upset the count below.
    const auto add = [&](const std::string& bonus, const char* style) {
        if (!bonus.empty()) line->addChild(text(bonus, style));
    };
    add(player.coinsLevelBonus(), "TabPageCoinsForMoney_levelBonus");
    add(player.coinsVipBonus(), "TabPageCoinsForMoney_vipBonus");
    add(player.coinsLeagueBonus(), "TabPageCoinsForMoney_leagueBonus");
    if (line->getChildCount() == 0) return nullptr;
    // The label goes in last but at place 0, so that the count above sees bonuses alone. With only
    // a VIP bonus the line reads label, VIP bonus; with none there is no note at all.
    line->addChild(text(local("Coins Bonus Applied:"), TextStyleIDs::TAB_PAGE_LABEL_LB_TIER_BONUS_INFO_APPLIED), 0);
    return line;
}

// What a better league would add, and the way to what a better VIP rank would.
std::shared_ptr<UIObject> TabPageCoinsForMoney::createFoot() {
    using benefit::BenefitDialogEvent;
    constexpr double GAP = 16;
    const std::string next = Core::userData->getPlayerData().nextLeagueBonus();
    const auto vip = _theme->button(_textureGroup, local("View VIP..."),
                                    {.mode = DefaultButtonModes::EARN, .id = "ButtonIDs_COIN_SHOP_VIP_STATUS"});
    vip->signalClicked.add(this, [] {
        Core::eventBus->dispatchEvent(
            BenefitDialogEvent(BenefitDialogEvent::OPEN, std::string(BenefitPages::VIP_BENEFITS)));
    });
    const auto foot = create<UIHBox>();
    foot->setGap(GAP);
    // The text can be missing, but the button is added in either case, so the foot is never empty.
    if (!next.empty()) foot->addChild(text(next, TextStyleIDs::TAB_PAGE_LABEL_BOTTOM));
    return with(foot, {vip->getUI()});
}

ShopPage::Item TabPageCoinsForMoney::pictureOf(std::size_t index) const {
    // The picture follows the place in the list, starting at Coins_0, and not the number of coins.
    // A change in the order of the packs therefore leaves the pictures where they are.
    return picture("shop.tabPageCoins.Coins_" + std::to_string(index), UIObjectIDs::SHOP_TILE_ICON_UIBOX);
}

std::shared_ptr<ShopTile> TabPageCoinsForMoney::createTile(std::size_t index) const {
    const CoinPricePoint& pack = _packs[index];
    return tile("Background_1", UIObjectIDs::TAB_PAGE_COINS_ITEM,
                {pictureOf(index),
                 row(UIObjectIDs::SHOP_TILE_TOP_FIELD_HBOX,
                     {text(amountText(pack->coins), TextStyleIDs::TAB_PAGE_COINS_TILE_DESCRIPTION_TEXT)}),
                 extrasOf(pack), price({text(priceOf(*pack), TextStyleIDs::SHOP_TILE_PRICE_TEXT)}), tagOf(index)});
}

// Builds the lines under the amount. A pack with 20 gems, no keys and 5 VIP points gets the
// heading, one gem entry and the VIP line; the keys give a null item, which has no place in the
// row.
ShopPage::Item TabPageCoinsForMoney::extrasOf(const CoinPricePoint& pack) const {
    const auto amount = [this](int number, const char* icon) -> Item {
        if (number <= 0) return nullptr;
        return row(UIObjectIDs::SHOP_TILE_BONUS_FIELD_HBOX,
                   {text(std::to_string(number), TextStyleIDs::TAB_PAGE_COINS_TILE_SUB_DESCRIPTION_TEXT),
                    picture(icon, UIObjectIDs::SHOP_TILE_TOP_SUB_FIELD_CHIP_ICON_UIQUAD)});
    };
    const auto lines = create<UIVBox>();
    const auto gifts =
        row(UIObjectIDs::SHOP_TILE_TOP_SUB_FIELD_HBOX,
            {amount(pack->gems, "shop.ShopTileGem"), amount(pack->machineKeys, "shop.tabPageCoins.KeyIcon")});
    // The heading depends on the gifts alone, as VIP points have a line of their own that needs no
    // heading.
    if (gifts) {
        lines->addChild(text(local("BONUS"), TextStyleIDs::TAB_PAGE_COINS_TILE_BONUS_TEXT));
        lines->addChild(gifts);
    }
    if (pack->vipPoints > 0) {
        lines->addChild(text(Core::localString->loadNumber("+{number} VIP", pack->vipPoints, true),
                             TextStyleIDs::TAB_PAGE_COINS_TILE_VIP_TEXT));
    }
    return _theme->styled(lines, UIObjectIDs::SHOP_TILE_VIP_FIELD_HBOX);
}

ShopPage::Item TabPageCoinsForMoney::tagOf(std::size_t index) const {
    // For 4 packs this is index 2 by either way of counting. A full page has its place fixed at 2,
    // and other sizes take the middle, rounded down.
    const std::size_t popular = _packs.size() == TILES ? 2 : _packs.size() / 2;
    // Best value is tested first, so a pack that is also the popular one gets the red tag and no
    // blue one appears.
    if (index == bestValueOf(_packs)) return tag("TagRed", "Best Value");
    return index == popular ? tag("TagBlue", "Most Popular") : nullptr;
}

void TabPageCoinsForMoney::tileClickedH(std::size_t index) {
    // The source is read from the model at the click, not when the page was made.
    buy(_packs[index], _model.source);
}

}  // namespace client::shop::views
