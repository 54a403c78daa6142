#pragma once
#include "main/ui/panels/hud/IHudPanel.h"
#include "main/ui/panels/machine/hud/backbutton/BackButtonUI.h"

namespace client::ui::panels::machine {

// The HUD of a machine that is loading: only the way home. Coins that are in the air leave by its corner.
class MachineLoadingHudPanel : public IHudPanel {
public:
    explicit MachineLoadingHudPanel(const std::shared_ptr<TextureGroup>& textureGroup)
        : _backButton(create<hud::backbutton::BackButtonUI>(textureGroup)) {}

    std::shared_ptr<UIGroup> getUI() const override { return _backButton; }
    std::shared_ptr<UIObject> getCoinIcon() const override { return _backButton; }
    Point getCoinIconPoint() const override { return {_backButton->getGlobalBounds().x - BEYOND_THE_EDGE, 0}; }
    void destroy() { _backButton->destroy(); }

private:
    static constexpr double BEYOND_THE_EDGE = 60;

    const std::shared_ptr<hud::backbutton::BackButtonUI> _backButton;
};

}  // namespace client::ui::panels::machine
