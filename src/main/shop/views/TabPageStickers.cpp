/*
 * Shows the stickers now on offer for gems, with a line that counts down to the next set. The page
 * keeps no list of its own: activation and clicks both read the offers in the shop model. The note
 * subscribes to two events, one that rebuilds the tiles when the offers change and one that renews
 * the countdown. A click opens a dialog to confirm the purchase, and nothing is bought here.
 */
#include "main/shop/views/TabPageStickers.h"

#include "main/Core.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/shop/views/PurchaseStickersConfirmationDialog.h"
#include "zel/convert/TimeConvert.h"

namespace client::shop::views {

using stickers::vos::StickerTypes;

TabPageStickers::TabPageStickers(const ShopModel& model, EventDispatcher& eventBus)
    : ShopPage({ShopPages::PRIZES, "Prizes", SpecialisedButtonTypes::ICON_TEXT_STICKERS}),
      _model(model),
      _eventBus(eventBus) {}

std::shared_ptr<UIObject> TabPageStickers::createNote() {
    _countDown = _theme->text(_textureGroup, " ",
                              {.mode = TextMode::UNDEFINED, .id = TextStyleIDs::TAB_PAGE_LABEL, .dynamic = true});
    // Subscribed here and not in the constructor, because both the countdown text and the theme
    // exist by now, and the handlers need them.
    _eventBus.add(events::ShopStickersDataEvent::UPDATED, this, [this] {
        if (getVisible()) activate();
    });
    _eventBus.add(events::ShopStickersTimerEvent::UPDATED, this, &TabPageStickers::timerH);
    return _countDown;
}

void TabPageStickers::timerH(const events::ShopStickersTimerEvent& event) {
    // Held as Seconds, so that count() gives the formatter seconds, whatever the name of the field
    // says.
    const Seconds left = event.nextRefreshTimeLeftMs;
    const std::string time = zel::convert::TimeConvert::niceFormatTimeChar(left.count());
    _countDown->setText(Core::localString->loadString("New prizes will appear in {time}", time, "{time}"));
}

void TabPageStickers::activate() {
    constexpr std::size_t BIG_TILES = 3;
    // Up to three offers get big tiles; a fourth makes all of them small. The row and its tiles
    // must use the same choice, so it is made once and passed on.
    const bool isBig = _model.purchaseStickersVOs.size() <= BIG_TILES;
    std::vector<std::shared_ptr<ShopTile>> tiles;
    for (const PurchaseStickersVO& offer : _model.purchaseStickersVOs) tiles.push_back(createTile(offer, isBig));
    showTiles(std::move(tiles),
              isBig ? UIObjectIDs::TAB_PAGE_STICKERS_ITEM_HBOX_BIG : UIObjectIDs::TAB_PAGE_STICKERS_ITEM_HBOX_SMALL);
}

std::shared_ptr<ShopTile> TabPageStickers::createTile(const PurchaseStickersVO& offer, bool isBig) const {
    const StickerVO& sticker = *offer.stickerVO;
    const bool isGone = offer.isSoldOut();
    // Being sold out comes before the type: an epic sticker that is gone has the sold-out style,
    // not the epic one. Types other than epic and rare fall through to common.
    const auto nameId =
        isGone                               ? TextStyleIDs::TAB_PAGE_STICKERS_TILE_DESCRIPTION_TEXT_SOLD_OUT
        : sticker.type == StickerTypes::EPIC ? TextStyleIDs::TAB_PAGE_STICKERS_TILE_DESCRIPTION_TEXT_EPIC
        : sticker.type == StickerTypes::RARE ? TextStyleIDs::TAB_PAGE_STICKERS_TILE_DESCRIPTION_TEXT_RARE
                                             : TextStyleIDs::TAB_PAGE_STICKERS_TILE_DESCRIPTION_TEXT_COMMON;
    const auto face =
        with(create<UIBox>(), {_theme->picture("stickers." + sticker.type + (isGone ? "SoldOut" : "")),
                               _theme->picture((isGone ? "stickers.soldout." : "stickers.") + sticker.id)});
    const double scale = isBig ? 1.7 : 1.2;
    face->setScale(scale, scale);
    // Moves the face back by half of what it has grown, so that it grows evenly to both sides. A
    // width of 100 at scale 1.7 gains 70 and is shifted by -35; at 1.2 it gains 20 and is shifted
    // by -10.
    face->setOffset(-face->getWidth() * (scale - 1) / 2, -face->getHeight() * (scale - 1) / 2);
    const Item cost =
        isGone ? text(local("SOLD OUT"), TextStyleIDs::SHOP_TILE_PRICE_TEXT_SOLD_OUT)
               : price({row("ShopTile_words", {text(amountText(offer.price), TextStyleIDs::SHOP_TILE_PRICE_TEXT),
                                               _theme->picture("shop.ShopTileGem")})},
                       WIDE_PRICE);
    const auto made = tile(isGone ? "BackgroundSoldOut_2" : "Background_2",
                           isBig ? UIObjectIDs::TAB_PAGE_STICKERS_ITEM_BIG : UIObjectIDs::TAB_PAGE_STICKERS_ITEM_SMALL,
                           {isGone ? nullptr : light(),
                            row(UIObjectIDs::SHOP_TILE_TOP_FIELD_HBOX, {text(sticker.name, nameId)}), face, cost});
    // A sold-out tile stays in the row but inactive. Leaving it out would shift the tiles after
    // it, and their indices would no longer match the offers in the model.
    made->setActive(!isGone);
    return made;
}

void TabPageStickers::tileClickedH(std::size_t index) {
    // The dialog gets the id of the sticker and not the index, which could stand for another offer
    // after a refresh.
    Dialog::open<PurchaseStickersConfirmationDialog>(Dialog::Turn::PRIORITY,
                                                     _model.purchaseStickersVOs[index].stickerVO->id);
}

}  // namespace client::shop::views
