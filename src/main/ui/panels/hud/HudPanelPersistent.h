#pragma once
#include "main/jackpots/views/JackpotWinnerNotificationsContainer.h"
#include "main/ui/panels/BasePanel.h"

namespace client::ui::panels::hud {

namespace xp {
class XpBarComponent;
}

// The layer that stays above the lobby and the machines. It announces who has won a jackpot, and has a slot for an
// experience bar; while that is empty, as it is in this product, the slot's operations do nothing.
class HudPanelPersistent : public BasePanel {
public:
    explicit HudPanelPersistent(std::shared_ptr<xp::XpBarComponent> xpBar = nullptr);

    void show() override;
    void hide() override;
    void destroy() override;
    void resizeH();
    void tick(double dt);

    void showXpBar(bool instant = false);
    void hideXpBar(bool instant = false);
    void setXPScaleFactor(double value);
    Point getXPBarCenterPoint() const;

private:
    const std::shared_ptr<TextureGroup> _generalTextureGroup;
    const std::shared_ptr<JackpotWinnerNotificationsContainer> _jackpotsLayer;
    const std::shared_ptr<xp::XpBarComponent> _xpBarComponent;
    std::optional<GameTween> _xpBarTween;
};

}  // namespace client::ui::panels::hud
