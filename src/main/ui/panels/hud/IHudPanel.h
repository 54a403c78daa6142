#pragma once
#include "Vocabulary.h"

namespace client::ui::buttons {
class IButton;
}

namespace client::ui::panels::hud {

// How the rest of the game reaches the HUD in front, `Gui::hud`.
class IHudPanel {
public:
    virtual ~IHudPanel() = default;

    virtual std::shared_ptr<UIGroup> getUI() const = 0;
    virtual std::shared_ptr<UIObject> getCoinIcon() const = 0;
    virtual Point getCoinIconPoint() const = 0;  // on the screen: every coin and star flies there
    virtual std::shared_ptr<buttons::IButton> getSettingsButton() const { return nullptr; }
};

}  // namespace client::ui::panels::hud
