/*
 * Dresses the stock top bar: setUp() adds velvet, valance, logo and shield once, and resizeH()
 * fits the valance to the screen after the base has done its own part.
 */
#include "theme/views/VQLobbyHudPanelTop.h"

#include "main/Core.h"
#include "main/ui/panels/lobby/LobbyRoom.h"
#include "zel/layout/UIDisplayFill.h"

namespace theme::views {

void VQLobbyHudPanelTop::setUp() {
    DefaultLobbyHudPanelTop::setUp();
    setFillMode(true, false);
    const auto velvet = GpuHelper::quad2dFromTexture(_theme.globalGuiTextureGroup().getTextureId("lobby.HudBgTop"));
    const auto background = _theme.styled(create<UIBox>(), "VQLobbyHudPanelTop_bgBox");
    background->addChild(_theme.styled(create<zel::layout::UIDisplayFill>(velvet), "VQLobbyHudPanelTop_displayFill"));
    background->setFillMode(true, false);
    background->setIgnoreSize();
    addChild(background, 0);
    _valance = _theme.picture("lobby.Valance");
    _valance->setIgnoreSize();
    // Inserted at 0 after the background, it comes before it among the children.
    addChild(_valance, 0);
    resizeH();
    _fixedWidthHUD->addChild(_theme.picture("dialogs.HudLogoA", "VQLobbyHudPanelTop_logo"), 0);
    _fixedWidthHUD->addChild(_theme.picture("lobby.HudShield", "VQLobbyHudPanelTop_shield"), 0);
}

// On a phone it is drawn up behind the bar.
void VQLobbyHudPanelTop::resizeH() {
    constexpr double FOOT_OF_THE_BAR = 48;
    DefaultLobbyHudPanelTop::resizeH();
    // A resize can come before setUp() has made the valance.
    if (!_valance) return;
    const double extra = client::ui::panels::lobby::LobbyRoom::extra();
    _valance->setVisible(extra > 0);
    _valance->setFixedWidth(Core::screenWidth);
    // With a height of 100 and an extra of 0.25 the top is at 48 - 75 = -27 and the lower edge at
    // 73, so 25 show below the bar.
    _valance->attachTop(FOOT_OF_THE_BAR - (1 - extra) * _valance->getHeight());
}

}  // namespace theme::views
