#pragma once
#include "main/ui/panels/hud/HudControls.h"
#include "main/ui/panels/lobby/ILobbyHudPanelTop.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::ui::panels::lobby {

// The row of buttons at the top right of the lobby: HudBars::LOBBY_TOP. A product adds its own decoration.
class DefaultLobbyHudPanelTop : public zel::layout::MediatedUIBox, public ILobbyHudPanelTop {
public:
    DefaultLobbyHudPanelTop(const std::shared_ptr<TextureGroup>& textureGroup, const IThemeHelper& theme);

    std::shared_ptr<UIObject> getUIObject() override { return sharedFrom(this); }
    void resizeH() override;
    void tick(double dt) override { _controls.tick(dt); }
    void destroy() override;

    void setTutorialPickStage() { _controls.showForPick(true); }
    void deactivateTutorialPickStage() { _controls.showForPick(false); }

protected:
    void setUp() override;

    const IThemeHelper& _theme;
    const std::shared_ptr<UIBox> _fixedWidthHUD = create<UIBox>();  // as wide as the screen

private:
    HudControls _controls;
};

}  // namespace client::ui::panels::lobby
