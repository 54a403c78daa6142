#include "theme/views/VQLobbyHudPanelTop.h"

#include "zel/layout/UIDisplayFill.h"

namespace theme::views {

void VQLobbyHudPanelTop::setUp() {
    DefaultLobbyHudPanelTop::setUp();
    setFillMode(true, false);
    const auto velvet = GpuHelper::quad2dFromTexture(_theme.globalGuiTextureGroup().getTextureId("lobby.HudBgTop"));
    const auto background = _theme.styled(create<UIBox>(), "VQLobbyHudPanelTop_bgBox");
    background->addChild(_theme.styled(create<zel::layout::UIDisplayFill>(velvet), "VQLobbyHudPanelTop_displayFill"));
    background->setFillMode(true, false);
    background->setIgnoreSize(true, true);
    addChild(background, 0);
    _fixedWidthHUD->addChild(_theme.picture("dialogs.HudLogoA", "VQLobbyHudPanelTop_logo"), 0);
    _fixedWidthHUD->addChild(_theme.picture("lobby.HudShield", "VQLobbyHudPanelTop_shield"), 0);
}

}  // namespace theme::views
