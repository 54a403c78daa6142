/*
 * Presents two separately built bars as one HUD, answering questions about the coin icon from the
 * bottom bar.
 */
#pragma once
#include "main/ui/panels/BasePanel.h"
#include "main/ui/panels/hud/IHudPanel.h"
#include "main/ui/panels/lobby/ILobbyHudPanelTop.h"
#include "main/ui/panels/lobby/LobbyHudPanelBottom.h"

namespace client::ui::panels::lobby {

// The lobby's two bars.
class LobbyHudPanel : public BasePanel, public IHudPanel {
public:
    LobbyHudPanel(std::shared_ptr<ILobbyHudPanelTop> top, std::shared_ptr<LobbyHudPanelBottom> bottom);

    // The qualified name matters: a plain getUI() would call this method again without end.
    std::shared_ptr<UIGroup> getUI() const override { return BasePanel::getUI(); }
    std::shared_ptr<UIObject> getCoinIcon() const override { return _bottom->getCoinIcon(); }
    Point getCoinIconPoint() const override { return _bottom->getCoinIconPoint(); }
    // The panel shares ownership and never swaps its bars, so the reference holds for as long as
    // the panel does.
    ILobbyHudPanelTop& getLobbyPanelTop() const { return *_top; }
    LobbyHudPanelBottom& getLobbyPanelBottom() const { return *_bottom; }

    void resize();
    void tick(double dt);
    void destroy() override;

private:
    const std::shared_ptr<ILobbyHudPanelTop> _top;
    const std::shared_ptr<LobbyHudPanelBottom> _bottom;
};

}  // namespace client::ui::panels::lobby
