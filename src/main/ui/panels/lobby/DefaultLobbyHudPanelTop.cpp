/*
 * Places the row of controls at the right edge of a box that is kept as wide as the screen.
 */
#include "main/ui/panels/lobby/DefaultLobbyHudPanelTop.h"

#include "main/Core.h"
#include "main/ui/panels/hud/HudBars.h"

namespace client::ui::panels::lobby {

namespace {

constexpr double GAP = 6;

}  // namespace

DefaultLobbyHudPanelTop::DefaultLobbyHudPanelTop(const std::shared_ptr<TextureGroup>& textureGroup,
                                                 const IThemeHelper& theme)
    : _theme(theme), _controls(HudBars::LOBBY_TOP, {textureGroup, theme}, GAP) {}

void DefaultLobbyHudPanelTop::setUp() {
    _controls.box()->attachTop(2);
    _controls.box()->attachRight(GAP);
    attachCenterH();
    addChild(with(_fixedWidthHUD, {_controls.box()}));
    resizeH();
}

void DefaultLobbyHudPanelTop::resizeH() {
    // The row hangs on this box's right edge, so it follows the screen only when this is called
    // after a change of width.
    _fixedWidthHUD->setFixedWidth(Core::screenWidth);
}

void DefaultLobbyHudPanelTop::destroy() {
    // The controls go first, while the box that holds them is still intact.
    _controls.destroy();
    MediatedUIBox::destroy();
}

}  // namespace client::ui::panels::lobby
