#pragma once
#include "main/ui/panels/machine/hud/HudTheme.h"
#include "main/ui/panels/machine/hud/buttons/WinButton.h"

namespace client::ui::panels::machine::hud {

// The plate that shows the wins of free spins, over the main button.
class FreeSpinsDisplay : public UIBox {
public:
    explicit FreeSpinsDisplay(const std::shared_ptr<TextureGroup>& textureGroup)
        : UIBox(nullptr, "FreeSpinsWin"), _text(dynamicText(textureGroup, buttons::WinButton::ACTIVE_TEXT)) {}

    void setWin(const std::string& text) { _text->setText(text); }

protected:
    void setUp() override {
        addChild(theme().picture("panels.machine.hud.BlueButton"));
        addChild(_text);
    }

private:
    const IThemeHelper::Text _text;
};

}  // namespace client::ui::panels::machine::hud
