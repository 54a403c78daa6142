/*
 * Lays out three groups of controls and the balance over a strip of velvet, and hides them all
 * while the player picks a machine. In that stage the balance alone returns for a while, whenever
 * coins fly. This is decided in tick, which must keep running although the bar looks empty.
 */
#include "main/ui/panels/lobby/LobbyHudPanelBottom.h"

#include "main/Gui.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "main/ui/panels/hud/HudBars.h"
#include "zel/layout/UIDisplayFill.h"

namespace client::ui::panels::lobby {

namespace {

constexpr double BOTTOM_BAR_HEIGHT = 82.5;
constexpr double VELVET_HEIGHT = 62;  // the page numbers and the buttons' notices reach into the rest

}  // namespace

LobbyHudPanelBottom::LobbyHudPanelBottom(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
    : _theme(theme),
      _left(HudBars::LOBBY_LEFT, {textureGroup, theme}, BUTTON_H_PADDING),
      _center(HudBars::LOBBY_CENTER, {textureGroup, theme}, BUTTON_H_PADDING),
      _right(HudBars::LOBBY_RIGHT, {textureGroup, theme}, BUTTON_H_PADDING),
      _balancePanel(create<BalanceXpPanel>(textureGroup, theme.textStyleFactory(), false)) {}

void LobbyHudPanelBottom::setUp() {
    setFillMode(true, false);
    setFixedHeight(BOTTOM_BAR_HEIGHT);
    const auto velvet = GpuHelper::quad2dFromTexture(_theme.globalGuiTextureGroup().getTextureId("lobby.HudBgA"));
    const auto background = with(create<UIBox>(), {create<zel::layout::UIDisplayFill>(velvet)});
    background->setFillMode(true, false);
    background->setFixedHeight(VELVET_HEIGHT);
    background->attachBottom();

    const auto rightGroup = with(create<UIHBox>(), {_balancePanel, _right.box()});
    // The balance and the right-hand buttons share one row, so they keep this gap whatever their
    // widths.
    rightGroup->setGap(BUTTON_H_PADDING);
    _left.box()->attachLeft(BUTTON_H_PADDING);
    _left.box()->attachBottom(-2);
    _center.box()->attachCenterH();
    _center.box()->attachBottom(2);
    rightGroup->attachRight(BUTTON_H_PADDING);
    rightGroup->attachBottom(1);

    _centerWrap->setFillMode();
    // The background goes in first, to lie behind the controls. sharedFrom needs an owner, so this
    // cannot be done in the constructor.
    with(sharedFrom(this), {background, with(_centerWrap, {_center.box(), _left.box(), rightGroup})});
}

void LobbyHudPanelBottom::showForPick(bool isPicking) {
    _isPicking = isPicking;
    for (const auto& controls : {&_left, &_center, &_right}) controls->box()->setVisible(!isPicking);
    // Hides the balance only until the next tick of the stage, which decides anew. Outside the
    // stage tick leaves the visibility alone, so it must be restored here.
    _balancePanel->setVisible(!isPicking);
}

void LobbyHudPanelBottom::tick(double dt) {
    constexpr double COUNTING = 1.5;  // after the last coin has landed
    if (_isPicking) {
        // Flying coins keep resetting the time to 1.5. With frames of 0.5 s it then falls to 1,
        // 0.5 and 0, and the third frame hides the balance.
        _balanceShown = Gui::iconSwarm->isFlying() ? COUNTING : _balanceShown - dt;
        _balancePanel->setVisible(_balanceShown > 0);
    }
    _balancePanel->tick(dt);
    _left.tick(dt);
    _center.tick(dt);
    _right.tick(dt);
}

void LobbyHudPanelBottom::destroy() {
    _left.destroy();
    _center.destroy();
    _right.destroy();
}

}  // namespace client::ui::panels::lobby
