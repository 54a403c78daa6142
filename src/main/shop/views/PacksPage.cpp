#include "main/shop/views/PacksPage.h"

namespace client::shop::views {

namespace {

constexpr double STRIP_WIDTH = 762;  // that of six tiles
constexpr double STRIP_HEIGHT = 74;

}  // namespace

void PacksPage::activate() {
    _offers->clear();
    _offers->signalChanged.add(this, &PacksPage::offersChangedH);
    showStrip();
    const Skus all = packs();
    std::vector<std::shared_ptr<ShopTile>> tiles;
    for (std::size_t index = 0; index < std::min(all.size(), TILES); ++index) {
        const std::string offerID = _offers->highlightOf(*all[index], _places.highlightType);
        tiles.push_back(offerID.empty() ? createTile(index) : createOfferTile(index, offerID));
    }
    showTiles(std::move(tiles), _places.row);
}

// Not at once: one that goes is still known, and one that comes doesn't know yet what it sells.
void PacksPage::offersChangedH() {
    _changeTimer.once(0ms, [this] {
        if (getVisible()) activate();  // behind another tab it waits until it is shown again
    });
}

void PacksPage::showStrip() {
    if (!_offers->hasStrip(_places.strip)) return showOverTiles(nullptr);
    const auto place = create<OfferPlace>(std::string(_places.strip), _textureGroup);
    place->setFixedSize(STRIP_WIDTH, STRIP_HEIGHT);
    showOverTiles(place);
    _offers->open(*place);
}

// The offer's own button sells it.
std::shared_ptr<ShopTile> PacksPage::createOfferTile(std::size_t index, const std::string& offerID) {
    const auto place = create<OfferPlace>(offerID, _textureGroup);
    place->setFillMode();
    auto made = tile("Background_1_highlight", UIObjectIDs::TAB_PAGE_COINS_ITEM, {pictureOf(index), place});
    made->getHitDisplay()->setTouch(false);
    _offers->open(*place);
    return made;
}

void PacksPage::destroy() {
    _offers->signalChanged.removeOwner(*this);
    _offers->clear();
    _changeTimer.stop();
    MoneyPage::destroy();
}

}  // namespace client::shop::views
