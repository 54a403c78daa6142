#pragma once
#include "main/ui/panels/hud/BalanceXpPanel.h"
#include "main/ui/panels/hud/HudControls.h"

namespace client::ui::panels::lobby {

// The bar along the foot of the lobby: the buttons of HudBars at the left and in the middle, and the player's balance
// and level at the right.
class LobbyHudPanelBottom : public UIBox {
public:
    static constexpr double BUTTON_H_PADDING = 8.4;

    LobbyHudPanelBottom(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme);

    std::shared_ptr<UIObject> getCoinIcon() const { return _balancePanel->getCoinIcon(); }
    Point getCoinIconPoint() const { return _balancePanel->getCoinIconPoint(); }
    void resetCoinPanel() { _balancePanel->reset(); }
    void tick(double dt);
    void destroy();

    void setTutorialPickStage() { showForPick(true); }
    void deactivateTutorialPickStage() { showForPick(false); }

protected:
    void setUp() override;

private:
    void showForPick(bool isPicking);

    const IThemeHelper& _theme;
    const std::shared_ptr<UIBox> _centerWrap = create<UIBox>();  // holds every control
    HudControls _left;
    HudControls _center;
    HudControls _right;
    const std::shared_ptr<BalanceXpPanel> _balancePanel;
    bool _isPicking = false;   // in the tutorial
    double _balanceShown = 0;  // for so many seconds yet
};

}  // namespace client::ui::panels::lobby
