#pragma once
#include "main/ui/panels/machine/hud/HudTheme.h"
#include "main/ui/panels/machine/hud/buttons/SpinButtonBase.h"

namespace client::ui::panels::machine::hud::buttons {

// The win of the turn. A tap takes it, and spins.
class WinButton : public SpinButtonBase {
public:
    static constexpr std::string_view ACTIVE_TEXT = "TextIDs_MACHINE_BUTTON_WIN_TEXT_active";
    static constexpr std::string_view INACTIVE_TEXT = "TextIDs_MACHINE_BUTTON_WIN_TEXT_inactive";

    explicit WinButton(const std::shared_ptr<TextureGroup>& textureGroup);

    void setWin(const std::string& text) { _win->setText(text); }
    void setTakeEnabled(bool enabled) { _takeEnabled = enabled; }  // the next press makes it glow
    void setEnabled(bool active);
    void tick(double dt) override;

protected:
    void setState(int state) override;

private:
    const IThemeHelper::Text _win;
    std::optional<GameTween> _glowTween;
    bool _takeEnabled = false;
};

}  // namespace client::ui::panels::machine::hud::buttons
