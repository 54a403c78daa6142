/*
 * Draws the faces a tile can have: empty, locked, unlocking, ready, and the grey look laid over
 * the last two. Each setUp stacks its parts from back to front, so the order of the calls decides
 * what covers what. Values that change while a face is up arrive through updateSlotVo; the rest is
 * read once from the slot given at construction. Movement comes from tick, partly out of animators
 * shared by all tiles.
 */
#include "main/chests/views/ChestsPanelTileStates.h"

#include "base/Random.h"
#include "main/Core.h"
#include "main/ui/UIHelper.h"
#include "zel/convert/TimeConvert.h"

namespace client::chests::views {

using zel::convert::TimeConvert;

void ChestsPanelTileStateEmpty::setUp() {
    BaseChestsPanelTileState::setUp();
    addText(Core::localString->load("Empty"), TextStyleIDs::CHESTS_PANEL_TILE_EMPTY_TEXT);
}

void ChestsPanelTileStateLocked::setUp() {
    BaseChestsPanelTileState::setUp();
    addFace("TileBackgroundLocked");
    addContent(_slot);
    addBox(_slot, UIObjectIDs::CHEST_PANEL_TILE_STATE_LOCKED_ICON_UIBOX,
           UIObjectIDs::CHEST_PANEL_TILE_STATE_LOCKED_ICON_UIQUAD);
    // Both texts are made here, and updateSlotVo leaves one of them visible.
    _locked = addText(Core::localString->load("Locked"), TextStyleIDs::ChestsPanelTileStateLocked_LOCKED_TEXT);
    _unlock = addText(Core::localString->load("Unlock"), TextStyleIDs::ChestsPanelTileStateLocked_START_UNLOCK_TEXT);
    // The whole duration, written once: nothing counts down before the unlock starts.
    addText(TimeConvert::niceFormatShortTimeChar(static_cast<double>(_slot.totalBakeTime)),
            TextStyleIDs::ChestsPanelTileStateLocked_TIMER_TEXT);
}

void ChestsPanelTileStateLocked::updateSlotVo(const ChestSlotVO& /*slot*/, int bakingSlot) {
    // Slot 0 is a real slot, so 0 means that the first box is unlocking and this one has to wait.
    // A negative number means that none is, and this one may start.
    _locked->setVisible(bakingSlot >= 0);
    _unlock->setVisible(bakingSlot < 0);
}

void ChestsPanelTileStateDisabled::setUp() {
    // Whatever isn't OPEN gets the look of an unlocking box, so this class is made just for those
    // two states.
    const bool isReady = _slot.state == ChestSlotStateTypesEnum::OPEN;
    _theme.styled(sharedFrom(this), UIObjectIDs::BASE_CHESTS_PANEL_TILE_STATE_BKG_UIQUAD);  // as large as a tile
    addFace(isReady ? "TileBackgroundOpenDisabled" : "TileBackgroundOpenNowDisabled");
    // The Lucky Box has no grey picture of its own.
    const std::string_view type = _slot.type == ChestTypes::EMERALD ? ChestTypes::PLATINUM : _slot.type;
    const auto place =
        _theme.styled(create<UIBox>(), isReady ? UIObjectIDs::CHEST_PANEL_TILE_STATE_OPEN_ICON_UIBOX
                                               : UIObjectIDs::CHEST_PANEL_TILE_STATE_OPEN_NOW_ICON_UIBOX);
    place->setFixedSize(0, 0);
    addChild(with(place, {_theme.picture("chests." + std::string(type) + "Disabled",
                                         isReady ? UIObjectIDs::CHEST_PANEL_TILE_STATE_OPEN_ICON_UIQUAD
                                                 : UIObjectIDs::CHEST_PANEL_TILE_STATE_OPEN_NOW_ICON_UIQUAD)}));
    if (isReady) {
        addText(Core::localString->load("Open"), TextStyleIDs::ChestsPanelTileStateOpen_OPEN_TEXT_DISABLED);
        // A ready box costs nothing more, so _price stays null here and updateSlotVo has to check
        // it.
        return;
    }
    addText(Core::localString->load("Open Now"), TextStyleIDs::ChestsPanelTileStateOpenNow_OPEN_NOW_TEXT_DISABLED);
    _price = addPrice(TextStyleIDs::ChestsPanelTileStateOpenNow_PRICE_TEXT_DISABLED, "shop.ChipShadowDisabled");
}

void ChestsPanelTileStateDisabled::updateSlotVo(const ChestSlotVO& slot, int /*bakingSlot*/) {
    if (_price) _price->setText(base::number::toText(std::int64_t{slot.openNowPrice}));
}

void ChestsPanelTileStateOpenNow::setUp() {
    BaseChestsPanelTileState::setUp();
    addFace("TileBackgroundOpenNow");
    addSheen();
    addContent(_slot);
    _box = addBox(_slot, UIObjectIDs::CHEST_PANEL_TILE_STATE_OPEN_NOW_ICON_UIBOX,
                  UIObjectIDs::CHEST_PANEL_TILE_STATE_OPEN_NOW_ICON_UIQUAD);
    addText(Core::localString->load("Open Now"), TextStyleIDs::ChestsPanelTileStateOpenNow_OPEN_NOW_TEXT);
    _price = addPrice(TextStyleIDs::ChestsPanelTileStateOpenNow_PRICE_TEXT, "shop.ChipShadow", _slot.immediatelyFree);
    _disabled = create<ChestsPanelTileStateDisabled>(_textureGroup, _theme, _slot);
    // The grey look goes over everything added so far. The timer is added after it, and so stays
    // readable while the tile is disabled.
    addDisabledLook(_disabled);
    addTimer();
    // Comes last, because the movement needs _box.
    bob();
}

void ChestsPanelTileStateOpenNow::addTimer() {
    const auto field = _theme.styled(create<UIBox>(), UIObjectIDs::CHEST_PANEL_TILE_STATE_OPEN_NOW_TIMER_FIELD_UIBOX);
    const auto row =
        _theme.styled(create<UIHBox>(), UIObjectIDs::CHEST_PANEL_TILE_STATE_OPEN_NOW_TIMER_FIELD_INNER_HBOX);
    _clock = _theme.styled(create<TimerCountDownUI>(_theme), UIObjectIDs::CHEST_PANEL_TILE_STATE_OPEN_NOW_CLOCK_UIBOX);
    // Empty until the first updateSlotVo, which the tile calls right after it has made the view.
    _time = _theme.text(
        _textureGroup, "",
        {.mode = TextMode::UNDEFINED, .id = TextStyleIDs::ChestsPanelTileStateOpenNow_TIMER_TEXT, .dynamic = true});
    with(field, {IThemeHelper::nineSlice("panels.chestsPanel.TimerBackground", 14, 12), with(row, {_clock, _time})});
    addChild(field);
}

void ChestsPanelTileStateOpenNow::updateSlotVo(const ChestSlotVO& slot, int /*bakingSlot*/) {
    _price->setText(base::number::toText(std::int64_t{slot.openNowPrice}));
    // Kept up to date even while it is hidden, so the price is right when it appears. The -1 has
    // no effect, as that look ignores the unlocking slot.
    _disabled->updateSlotVo(slot, -1);
    _time->setText(TimeConvert::niceFormatTimeChar(static_cast<double>(slot.bakeTimeLeftSec)));
}

// It rises and leans to a side, another one each time.
void ChestsPanelTileStateOpenNow::bob() {
    constexpr double RISE = 7;
    constexpr double MOST_DEGREES = 7;
    constexpr double SECONDS = 2;
    // Spreads the random number evenly to both sides: 0.75 gives 3.5 degrees, 0.25 gives -3.5, and
    // 0.5 no lean at all.
    const double lean = (2 * base::random() - 1) * MOST_DEGREES;
    // The lean is captured by value, since the movement runs on long after this method has
    // returned.
    const auto move = [this, lean](double way) {
        _box->setOffset(0, -RISE * way);
        _box->rotation(lean * way);
    };
    // Two seconds up, two seconds down, then the method queues itself again with another lean.
    // Each round ends at offset and angle 0, so the change of lean makes no jump.
    _motion.add(GameTween::fromTo(0, 1, SECONDS, TweenFcn::inOutSine), move)
        .add(GameTween::fromTo(1, 0, SECONDS, TweenFcn::inOutSine), move)
        .call(this, &ChestsPanelTileStateOpenNow::bob);
}

void ChestsPanelTileStateOpenNow::tick(double dt, const TrayAnimators& shared) {
    moveSheen(shared.sheen);
    _clock->tick(dt);
    // The bobbing has a timeline of its own, unlike the sheen, which is in step on all tiles.
    _motion.tick(dt);
}

void ChestsPanelTileStateOpen::setUp() {
    BaseChestsPanelTileState::setUp();
    addFace("TileBackgroundOpen");
    addSheen();
    _glow = _theme.picture("panels.chestsPanel.openBoxGlow");
    // The glow gets the same placing style as the box and is added before it, so it shines from
    // behind.
    const auto behind = _theme.styled(create<UIBox>(), UIObjectIDs::CHEST_PANEL_TILE_STATE_OPEN_ICON_UIBOX);
    behind->setFixedSize(0, 0);
    addChild(with(behind, {_glow}));
    _box = addBox(_slot, UIObjectIDs::CHEST_PANEL_TILE_STATE_OPEN_ICON_UIBOX,
                  UIObjectIDs::CHEST_PANEL_TILE_STATE_OPEN_ICON_UIQUAD);
    addText(Core::localString->load("Open"), TextStyleIDs::ChestsPanelTileStateOpen_OPEN_TEXT);
    // No pointer is kept: without a price this look has nothing to update.
    addDisabledLook(create<ChestsPanelTileStateDisabled>(_textureGroup, _theme, _slot));
}

void ChestsPanelTileStateOpen::tick(double /*dt*/, const TrayAnimators& shared) {
    moveSheen(shared.sheen);
    // Offset, angle and glow all come from the shared animator, so several ready boxes move as one
    // and no time is counted here.
    _box->setOffset(0, shared.chest->offsetY);
    _box->rotation(shared.chest->rotation);
    _glow->alpha(shared.chest->glowAlpha);
}

}  // namespace client::chests::views
