/*
 * Builds the layers that tiles of the chest tray are made of: background, face, sheen, texts, box,
 * price and disabled look. The add methods append their piece as a new child, so the order in
 * which a subclass calls them is the order in which the pieces lie over each other. Styles and
 * pictures come from _theme, numbers from the ChestSlotVO passed in. addSheen has to run before
 * moveSheen, which uses _sheen without a test.
 */
#include "main/chests/views/BaseChestsPanelTileState.h"

#include "main/Core.h"
#include "main/Gui.h"

namespace client::chests::views {

namespace {

std::shared_ptr<UIQuad> surface(const std::string& picture, double sliceH, double sliceV) {
    return create<UIQuad>(GpuHelper::quadSlice2dFromTexture(
        Gui::guiTextureGroup->getTextureId("panels.chestsPanel." + picture), sliceH, sliceV, sliceH, sliceV));
}

}  // namespace

// The background has to be the first child. A subclass that overrides this calls it before adding
// its own pieces, or the background would cover them.
void BaseChestsPanelTileState::setUp() {
    addChild(
        _theme.styled(surface("TileBackground", 15.6, 46.2), UIObjectIDs::BASE_CHESTS_PANEL_TILE_STATE_BKG_UIQUAD));
}

void BaseChestsPanelTileState::addFace(const char* picture) {
    addChild(_theme.styled(surface(picture, 18, 46.2), UIObjectIDs::CHESTS_PANEL_TILE_INNER_BKG_UIQUAD));
}

// It is seen on the face alone, though it is wider.
void BaseChestsPanelTileState::addSheen() {
    constexpr double WIDTH = 116;
    constexpr double HEIGHT = 39.3;
    const auto strip = surface("sheen", 5, 19.6);
    strip->setFixedSize(WIDTH, HEIGHT);
    // The strip gets a box of its own because moveSheen shifts that box up and down, while the
    // window and its mask stay still.
    _sheen = with(create<UIBox>(), {strip});
    const auto mask =
        GpuHelper::quad2dFromTexture(Gui::guiTextureGroup->getTextureId("panels.chestsPanel.slotTileSheenMask"));
    // The window takes the style of the face, and the mask and scissor rectangle copy its size, so
    // it has to be styled before either is set.
    const auto window = _theme.styled(create<UIBox>(), UIObjectIDs::CHESTS_PANEL_TILE_INNER_BKG_UIQUAD);
    mask->setDimensions(window->getWidth(), window->getHeight());
    window->addChild(_sheen);
    window->getContainer()->setScissorRectangle(Rectangle{0, 0, window->getWidth(), window->getHeight()});
    window->getContainer()->setMask(mask);  // for its round corners
    addChild(window);
}

BaseChestsPanelTileState::Text BaseChestsPanelTileState::addText(const std::string& label, std::string_view id,
                                                                 bool dynamic) {
    const Text text = _theme.text(_textureGroup, label, {.mode = TextMode::UNDEFINED, .id = id, .dynamic = dynamic});
    addChild(text);
    return text;
}

void BaseChestsPanelTileState::addContent(const ChestSlotVO& slot) {
    const auto info = _theme.styled(create<UIVBox>(), "ChestsPanelTile_info");
    const auto add = [&](std::int64_t number, const char* picture, std::string_view pictureId) {
        const auto row = _theme.styled(create<UIHBox>(), UIObjectIDs::CHESTS_PANEL_INFO_HBOX);
        const auto amount = _theme.text(_textureGroup, base::number::toText(std::max<std::int64_t>(number, 0)),
                                        TextStyleIDs::CHESTS_PANEL_BASE_TILE_STATE_INFO_TEXT);
        info->addChild(with(row, {amount, _theme.picture(picture, pictureId)}));
    };
    // Stickers get a row even at zero, coins only above it: no sticker count and 50 coins give the
    // rows 0 and 50. A negative number is shown as 0.
    add(slot.numOfStickers.value_or(0), "stickers.iconcommon", UIObjectIDs::CHESTS_PANEL_INFO_PRIZE_ICON_UIQUAD);
    if (slot.coins.value_or(0) > 0) add(*slot.coins, "shop.Coin", UIObjectIDs::CHESTS_PANEL_INFO_COIN_ICON_UIQUAD);
    addChild(info);
}

std::shared_ptr<UIBox> BaseChestsPanelTileState::addBox(const ChestSlotVO& slot, std::string_view placeId,
                                                        std::string_view pictureId) {
    const auto place = _theme.styled(create<UIBox>(), placeId);
    // Without a size of its own the place is just a point to hang the pictures on. The stroke is
    // added first, to lie behind the box.
    place->setFixedSize(0, 0);
    with(place, {_theme.picture("chests.stroke", pictureId), _theme.picture("chests." + slot.type, pictureId)});
    addChild(place);
    return place;
}

// That of a box which costs nothing is struck through.
BaseChestsPanelTileState::Text BaseChestsPanelTileState::addPrice(std::string_view textId, const char* gem,
                                                                  bool isFree) {
    // The figure starts empty; the caller writes the price into the text it gets back.
    const TextLook look{.mode = TextMode::UNDEFINED, .id = textId, .dynamic = true};
    const auto row = _theme.styled(create<UIHBox>(), UIObjectIDs::CHEST_PANEL_TILE_STATE_OPEN_NOW_PRICE_HBOX);
    const auto price = _theme.text(_textureGroup, "", look);
    const auto chip = _theme.picture(gem, UIObjectIDs::CHEST_PANEL_TILE_STATE_OPEN_NOW_PRICE_HBOX_GEM_UIQUAD);
    addChild(row);
    if (!isFree) {
        with(row, {price, chip});
        return price;
    }
    constexpr double LENGTH = 34;
    constexpr double THICKNESS = 2.4;
    constexpr double TILT = -5;
    const auto strike = create<UIQuad>(GpuHelper::colorQuad(*_textureGroup, 0xFFFFFF));
    strike->setFixedSize(LENGTH, THICKNESS);
    const auto line = with(create<UIBox>(), {strike});
    // A box of no size takes no room in the layout, and turning it tilts the strike without
    // tilting the price.
    line->setFixedSize(0, 0);
    line->rotation(TILT);
    with(row, {with(create<UIBox>(), {with(create<UIHBox>(), {price, chip}), line}),
               _theme.text(_textureGroup, Core::localString->load("FREE"), "ChestsPanelTile_free")});
    return price;
}

// Call this after the other add methods, so that the look lies on top. It stays hidden until
// setDisabled shows it.
void BaseChestsPanelTileState::addDisabledLook(std::shared_ptr<UIObject> look) {
    _disabledLook = std::move(look);
    _disabledLook->setVisible(false);
    addChild(_disabledLook);
}

// The flag is kept even for a state that has no disabled look, so isDisabled does not depend on
// one.
void BaseChestsPanelTileState::setDisabled(bool disabled) {
    _isDisabled = disabled;
    if (_disabledLook) _disabledLook->setVisible(disabled);
}

}  // namespace client::chests::views
