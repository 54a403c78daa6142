/*
 * Lays out a shop page: a row of tiles with an optional note, foot and strip, scaled to the room
 * it is given. initialise has to come first, since the helpers that make the pieces use the theme
 * it stores. A page then builds its tiles from those helpers and hands them to showTiles, which
 * wires the clicks and calls fitIn. setRoom calls fitIn as well, so either a new size or new tiles
 * bring a new fit.
 */
#include "main/shop/views/ShopPage.h"

#include "main/Core.h"

namespace client::shop::views {

namespace {

constexpr double MARGIN = 10;
constexpr double LARGEST = 1.45;  // on a wide screen
constexpr double NOTE_GAP = 10;
constexpr double LINE_WIDTH = 762;  // that of six tiles
constexpr double TALLER = 100;      // at most, that a tile may get
constexpr double SHORTER = 20;
constexpr double FILLED = 0.7;  // of the height that is left

void addAll(UIBox& box, const std::initializer_list<std::shared_ptr<UIObject>>& items) {
    for (const std::shared_ptr<UIObject>& item : items) {
        if (item) box.addChild(item);
    }
}

}  // namespace

ShopPage::ShopPage(const Tab& itsTab) : UIBox(nullptr, std::string(itsTab.id)), tab(itsTab) {}

void ShopPage::initialise(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup) {
    _theme = &theme;
    _textureGroup = std::move(textureGroup);
    _content->setGap(NOTE_GAP);
    const Item note = createNote();
    const Item foot = createFoot();
    // A note of 400 and a foot of 300 need 720 with the gap, so they share a line under the tiles.
    // With a foot of 350 it would be 770, and the note stands over the tiles and the foot under
    // them.
    if (note && foot && note->getWidth() + 2 * NOTE_GAP + foot->getWidth() <= LINE_WIDTH) {
        const auto line = create<UIHBox>();
        line->setGap(2 * NOTE_GAP);
        addAll(*_content, {_row, with(line, {note, foot})});
    } else {
        addAll(*_content, {note, _row, foot});
    }
    addChild(_content);
}

void ShopPage::setRoom(double width, double height) {
    setFixedSize(width, height);
    fitIn();
}

// On a tall screen the tiles grow taller, since they can't grow wider. On one that lacks height they give some.
void ShopPage::fitIn() {
    const auto growTiles = [this](double height) {
        for (const std::shared_ptr<ShopTile>& tile : _tiles) tile->makeTallerBy(height);
    };
    // Back to the tiles' own height, so that what an earlier fit added isn't measured as content.
    growTiles(0);
    const double width = _content->getWidth();
    // Without size there is nothing to fit, and the divisions below would be by zero.
    if (width <= 0 || _content->getHeight() <= 0) return;
    const double room = getHeight() - 2 * MARGIN;
    const double widest = std::min((getWidth() - 2 * MARGIN) / width, LARGEST);
    const double left = room / widest - _content->getHeight();
    // Content of 1000 by 400 on a page of 1020 by 620 has a room of 600 and a scale of 1. 200 are
    // left, 70 percent is 140, and the tiles get the limit of 100. In a room of 340, 60 are
    // lacking; the tiles give 20, and the scale of 340 / 380 does the rest.
    growTiles(std::clamp(left > 0 ? left * FILLED : left, -SHORTER, TALLER));
    const double height = _content->getHeight();
    const double scale = std::min(widest, room / height);
    _content->setScale(scale, scale);
    _content->setOffset(width * (1 - scale) / 2, height * (1 - scale) / 2);
}

ShopPage::Item ShopPage::text(const std::string& label, std::string_view id) const {
    return _theme->text(_textureGroup, label, id);
}

ShopPage::Item ShopPage::row(std::string_view id, const Items& items) const {
    const auto box = create<UIHBox>();
    addAll(*box, items);
    // A row whose pieces were all left out is itself left out, as addAll skips null.
    return box->getChildCount() > 0 ? _theme->styled(box, id) : nullptr;
}

ShopPage::Item ShopPage::picture(const std::string& textureId, std::string_view id) const {
    return _theme->picture(textureId, id);
}

ShopPage::Item ShopPage::price(const Items& items, std::string_view id) const {
    constexpr double SLICE = 15;
    const auto words = create<UIHBox>();
    addAll(*words, items);
    words->attachCenterV(-2.5);  // above the lip
    return _theme->styled(with(create<UIBox>(), {_theme->nineSlice("buttons.PURCHASE.STD", SLICE), words}), id);
}

ShopPage::Item ShopPage::light() const {
    constexpr double SLICE = 24;
    return _theme->styled(with(create<UIBox>(), {_theme->nineSlice("shop.shopTile.Glow", SLICE)}), "ShopTile_light");
}

ShopPage::Item ShopPage::tag(const char* name, const char* label) const {
    return _theme->styled(with(create<UIBox>(), {_theme->picture(std::string("shop.shopTile.") + name),
                                                 text(local(label), TextStyleIDs::SHOP_TILE_TAG_TEXT)}),
                          UIObjectIDs::SHOP_TILE_TAG_UIQUAD);
}

std::shared_ptr<ShopTile> ShopPage::tile(const char* background, std::string_view id, const Items& items) const {
    constexpr double SLICE_H = 16;
    constexpr double SLICE_V = 24;
    const auto face = _theme->styled(create<UIBox>(), id);
    // The background goes in first, so that the items come after it in the box.
    addAll(*face, {_theme->nineSlice(std::string("shop.shopTile.") + background, SLICE_H, SLICE_V)});
    addAll(*face, items);
    // ShopTile takes the face's size as its own when it is made, so the face has to be complete by
    // now.
    return create<ShopTile>(face);
}

// Null just takes the last strip away. Nothing is fitted here, so showTiles has to follow for the
// tiles to make room.
void ShopPage::showOverTiles(Item strip) {
    if (_strip) _strip->remove();
    _strip = std::move(strip);
    if (_strip) _content->addChild(_strip, _content->getChildIndex(*_row));
}

void ShopPage::showTiles(std::vector<std::shared_ptr<ShopTile>> tiles, std::string_view rowId) {
    _row->removeChildren();
    _theme->styled(_row, rowId);
    _tiles = std::move(tiles);
    for (std::size_t index = 0; index < _tiles.size(); ++index) {
        // The click reports the tile's position, so a page must keep its goods in the order of the
        // tiles it gave.
        _tiles[index]->signalClicked.add(this, [this, index] { tileClickedH(index); });
        _tiles[index]->getDisplay()->setId("ShopTile_" + std::to_string(index));
        _row->addChild(_tiles[index]->getUI());
    }
    fitIn();
}

}  // namespace client::shop::views
