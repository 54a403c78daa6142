/*
 * Lays out the machine's achievements beside a switch made of two pictures, one for on and one for
 * off. The switch does not turn itself: a click only sends the wanted state through
 * signalEventToggleClicked, and the pictures change when the owner calls showToggle. setUp creates
 * the stickers and both pictures, so showToggle and tick may be called only after it.
 */
#include "main/stickers/views/AchievementStickerChestPanelUI.h"

#include "main/Core.h"
#include "zel/gpustage/GpuStage.h"

namespace client::stickers::views {

void AchievementStickerChestPanelUI::setUp() {
    constexpr double SLICE = 13;
    _stickers = create<AchievementStickerBox>(_textureGroup, _theme, AchievementStickerBox::Context::TRAY);
    const auto row = _theme.styled(create<UIHBox>(), UIObjectIDs::CHESTSPANEL_ACHIEVEMENT_BOX_WRAP);
    with(row, {_theme.styled(with(create<UIBox>(), {_stickers}), UIObjectIDs::CHESTSPANEL_ACHIEVEMENT_STICKER_BOX_WRAP),
               createToggleBox()});
    _theme.styled(sharedFrom(this), UIObjectIDs::CHESTSPANEL_ACHIEVEMENT_STICKER_CHEST_PANEL_UI);
    // The background goes in before the row, so that the row is drawn over it.
    addChild(IThemeHelper::nineSlice("panels.chestsPanel.chestsPanelBox", SLICE));
    addChild(row);
}

// All of it is the switch.
std::shared_ptr<UIObject> AchievementStickerChestPanelUI::createToggleBox() {
    constexpr double SLICE = 11;
    constexpr double GAP = 6;
    constexpr double PADDING = 10;
    _on = _theme.picture("panels.chestsPanel.toggleOn");
    _off = _theme.picture("panels.chestsPanel.toggleOff");
    const auto words = create<UIVBox>();
    words->setAlignH(UIObject::LEFT);
    with(words, {_theme.text(_textureGroup, Core::localString->load("Show Box and Action Prize Events"),
                             TextStyleIDs::CHESTS_PANEL_BUTTONS_INFO_TEXT),
                 _theme.text(_textureGroup, Core::localString->load("Switch this off for interruption-free spinning."),
                             TextStyleIDs::CHESTS_PANEL_SUBTEXT)});
    // Both pictures share one plain box, so the one that shows takes the place of the other.
    const auto line = with(create<UIHBox>(), {with(create<UIBox>(), {_on, _off}), words});
    line->setGap(GAP);
    line->setPadding(PADDING, 0);
    const auto box =
        _theme.styled(with(create<UIBox>(), {IThemeHelper::nineSlice("panels.chestsPanel.blueBox", SLICE), line}),
                      UIObjectIDs::CHESTSPANEL_ACHIEVEMENT_TOGGLE_BOX);
    box->id = "PrizeEventsToggle";
    _toggle = create<BaseButton>(box->getDisplay());
    _toggle->signalClicked.add(this, [this] {
        Core::gpuStage->ignoreSecondClick();  // it would undo the first
        // The opposite of what is shown now: while the "on" picture is visible, this sends false.
        signalEventToggleClicked.dispatch(!_on->getVisible());
    });
    return box;
}

// The visibility of the "on" picture is the only record of the state that this class keeps, and
// the next click is worked out from it. Both pictures are set together, so that exactly one shows.
void AchievementStickerChestPanelUI::showToggle(bool isOn) {
    _on->setVisible(isOn);
    _off->setVisible(!isOn);
}

}  // namespace client::stickers::views
