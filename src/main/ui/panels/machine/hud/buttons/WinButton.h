#pragma once
#include "main/ui/panels/machine/hud/WinLabel.h"
#include "main/ui/panels/machine/hud/buttons/SpinButtonBase.h"

namespace client::ui::panels::machine::hud::buttons {

// The win of the turn. A tap takes it, and spins.
class WinButton : public SpinButtonBase {
public:
    explicit WinButton(const std::shared_ptr<TextureGroup>& textureGroup);

    void setWin(const std::string& text) { _label->setWin(text); }
    void setTakeEnabled(bool enabled) { _takeEnabled = enabled; }  // the next press makes it glow
    void setEnabled(bool active);
    void tick(double dt) override;

protected:
    void setState(int state) override;

private:
    const std::shared_ptr<WinLabel> _label;
    std::optional<GameTween> _glowTween;
    bool _takeEnabled = false;
};

}  // namespace client::ui::panels::machine::hud::buttons
