/*
 * Builds the tray and passes data and touches between its owner and its tiles. The owner hands in
 * the model, the chip balance and the spin state, and these go on to the tiles or the balance
 * text. Touches come back as signals: a usable tile reports its slot, while any other tile
 * explains itself in a balloon. The tray never closes itself on a touch; it signals the wish, and
 * the owner calls hide. The tiles and the balloon are made in setUp, so updates, ticks and touches
 * need that to have run.
 */
#include "main/chests/views/ChestsPanel.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/cheststutorial/TouchLimit.h"
#include "main/ui/panels/MediatedPanelUI.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/layout/UIDisplayFill.h"

namespace client {
HudControl createTrayAchievements(const HudParts& parts);
}

namespace client::chests::views {

using ui::panels::tip::infoballoon::InfoBalloon;

namespace {

std::string picture(const char* name) {
    return std::string("panels.chestsPanel.") + name;
}

}  // namespace

// The parameter is moved into _textureGroup, the first member, so the later initialisers must read
// the member and not the emptied parameter. The theme is kept as a reference and has to outlive
// the panel.
ChestsPanel::ChestsPanel(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
    : BasePanel(create<ui::panels::MediatedPanelUI>(this, "PrizeBoxTray")),
      _textureGroup(std::move(textureGroup)),
      _theme(theme),
      _gems(theme.text(
          _textureGroup, "",
          {.mode = TextMode::UNDEFINED, .id = TextStyleIDs::CHESTS_PANEL_GEMS_AMOUNT_TEXT, .dynamic = true})),
      _closeButton(theme.getCloseButton(_textureGroup, {StyleContextTypes::CHROME_PANEL}, "PrizeBoxTray-CLOSE")),
      _achievements(createTrayAchievements({_textureGroup, theme})) {}

void ChestsPanel::setUp() {
    const auto background = IThemeHelper::nineSlice(picture("chestsPanelBackground"), 12);
    background->getDisplay()->setTouch(true);  // nothing beneath hears of a touch between the tiles
    // The balloon is made further down, in createTiles. That is early enough, because this runs
    // only on a click.
    background->getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) _balloon->hide();
    });
    const auto border = create<zel::layout::UIDisplayFill>(GpuHelper::quadSlice2dFromTexture(
        Gui::guiTextureGroup->getTextureId(picture("boxTrayBorder")), 103, 52, 55, 55));
    const auto column = _theme.styled(create<UIVBox>(), UIObjectIDs::CHESTSPANEL_VBOX);
    with(_frame, {background, border, with(column, {createGemsField(), createTiles(), _achievements.ui}),
                  _closeButton->getUI()});
    // The outside area goes in before the frame, so it lies beneath the tray.
    with(getUI(), {_outside, _frame});

    // A touch beside the tray closes it, and still does what it would do there.
    _outside->getDisplay()->setTouch(true, false);
    _outside->getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK && isOpen()) signalAttemptHide.dispatch();
    });
    _closeButton->signalClicked.add(this, [this] { signalAttemptHide.dispatch(); });
    // The base's version, because the one of this class would announce signalPostClosed for an
    // open tray, and do nothing for a closed one.
    BasePanel::hide();
}

std::shared_ptr<UIObject> ChestsPanel::createGemsField() {
    const auto field = create<UIBox>();
    const auto well = create<UIQuad>(GpuHelper::quadSlice2dFromTexture(
        Gui::guiTextureGroup->getTextureId(picture("GemsNumberField")), 9.7, 10, 9.7, 10));
    with(field, {_theme.styled(well, UIObjectIDs::CHESTSPANEL_GEMS_FIELD_BG_UIQUAD), _gems,
                 _theme.picture("shop.ChipShadow", UIObjectIDs::CHESTSPANEL_GEMS_FIELD_GEM_ICON_UIQUAD)});
    const auto title = _theme.text(_textureGroup, Core::localString->load("Chip Balance"),
                                   TextStyleIDs::CHESTS_PANEL_GEMS_FIELD_TITLE_TEXT);
    return with(_theme.styled(create<UIHBox>(), UIObjectIDs::CHESTSPANEL_GEMS_FIELD_UIBOX), {title, field});
}

std::shared_ptr<UIObject> ChestsPanel::createTiles() {
    const auto row = _theme.styled(create<UIHBox>(), UIObjectIDs::CHESTSPANEL_TILES_HBOX);
    for (int slot = 0; slot < ChestsModel::SLOTS; ++slot) {
        auto& tile = _tiles[static_cast<std::size_t>(slot)];
        // The loop index is the tile's slot, its place in _tiles and the number in its signal. All
        // three must stay equal, since slots are used as indices throughout.
        tile = create<ChestsPanelTile>(slot, _textureGroup, _theme);
        tile->signalTouched.add(this, &ChestsPanel::tileTouchedH);
        row->addChild(tile);
    }
    // darkenAllButFirst spares the tile by this id.
    _tiles.front()->getContainer()->setId(cheststutorial::TouchLimit::FIRST_BOX);
    _balloon = create<InfoBalloon>();
    // The balloon shares a box with the row, and its size must not count in the layout.
    _balloon->setIgnoreSize();
    _balloon->attachTop();
    return with(create<UIBox>(), {IThemeHelper::nineSlice(picture("chestsPanelStarBox"), 5), row, _balloon});
}

void ChestsPanel::tileTouchedH(int slotId) {
    const ChestsPanelTile& tile = *_tiles[static_cast<std::size_t>(slotId)];
    // A place without a box, or a box greyed out during a spin, falls through to the balloon.
    if (tile.isClickable()) {
        Core::gpuStage->ignoreSecondClick();  // it would offer to open for chips what the first unlocks
        return signalTileTouched.dispatch(slotId);
    }
    const auto text = _theme.text(_textureGroup, Core::localString->load("Prize boxes are awarded every 100 spins."),
                                  TextStyleIDs::CHESTS_PANEL_INFO_TOOLTIP_TEXT);
    // It points at the tile, and keeps on the screen.
    constexpr double HALF_WIDTH = 112;
    const Rectangle row = tile.getParent()->getGlobalBounds();
    const double x = getTilePointByID(slotId).x;
    // How far the left half would stick out past the screen's left edge. For a tile at x 80 it is
    // 32, so the balloon moves 32 to the right; at x 200 it is -88, which becomes 0. The pointer
    // is measured from the middle of the row: with that at 200, the tile at 80 gives -120.
    const double overlap = HALF_WIDTH - x;
    _balloon->setContents(text, {.parentPositionX = Core::screenWidth,
                                 .pointerPosition = {x - row.middle().x, 0},
                                 .balloonOffset = {std::max(overlap, 0.0), 0}});
}

void ChestsPanel::placeOver(bool isMachineOpen) {
    // The same frame is styled again on each call, so this can be called whenever the place
    // changes.
    _theme.styled(_frame, isMachineOpen ? UIObjectIDs::CHESTPANEL_PANEL_MACHINE_RT_UIBOX
                                        : UIObjectIDs::CHESTPANEL_PANEL_LOBBY_RT_UIBOX);
}

void ChestsPanel::show() {
    _outside->attachLeft();
    _outside->attachTop();
    // The screen may have changed while the tray was closed, so the touch area is measured again
    // before it shows.
    resize();
    BasePanel::show();
}

void ChestsPanel::resize() {
    // The box has no content to give it a size, so its touch area is set by hand to the whole
    // screen.
    _outside->getContainer()->setTounchBounds(Rectangle{0, 0, Core::screenWidth, Core::screenHeight});
}

void ChestsPanel::hide() {
    // A second call while closed must not send signalPostClosed again.
    if (!isOpen()) return;
    _balloon->hide();
    BasePanel::hide();
    _postCloseTimer.once(30ms, [this] { signalPostClosed.dispatch(); });
}

void ChestsPanel::darkenAllButFirst() {
    constexpr double DARKNESS = 0.5;
    Container2d& panel = *getUI()->getContainer();
    panel.darkenChildren({cheststutorial::TouchLimit::FIRST_BOX}, DARKNESS);
    panel.invalidateFlattenChildren();
}

void ChestsPanel::updateChestsData(const ChestsModel& model) {
    for (const ChestSlotVO& slot : model.chestSlots) {
        // slotId is used as an index unchecked and must lie in 0 to SLOTS - 1. A slot that the
        // model doesn't list keeps its look. Each tile also gets the slot that is unlocking,
        // because a locked box words its offer by it.
        _tiles[static_cast<std::size_t>(slot.slotId)]->setState(slot, model.bakingSlotInProgress);
    }
}

void ChestsPanel::updateGemsAmount(double gems) {
    // The fraction is cut off, not rounded: 99.9 counts as 99, so the player sees no chip he
    // doesn't have yet.
    _gems->setText(base::number::toText(std::trunc(gems)));
}

void ChestsPanel::disableSlotsOnSpin() {
    for (const auto& tile : _tiles) tile->disableSlotOnSpin();
}

void ChestsPanel::enableSlotsOnSpin() {
    for (const auto& tile : _tiles) tile->enableSlotOnSpin();
}

Point ChestsPanel::getTilePointByID(int slotId) const {
    return _tiles[static_cast<std::size_t>(slotId)]->getGlobalBounds().middle();
}

void ChestsPanel::tick(double dt) {
    if (!isOpen()) return;
    // The shared animators move first, so that all tiles read the values of this same frame. While
    // the tray is closed everything here stands still and later goes on from there.
    _animators.tick(dt);
    for (const auto& tile : _tiles) tile->tick(dt, _animators);
    _achievements.tick(dt);
    _balloon->tick(dt);
}

}  // namespace client::chests::views
