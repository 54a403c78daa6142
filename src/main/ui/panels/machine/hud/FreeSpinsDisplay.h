#pragma once
#include "main/ui/panels/machine/hud/buttons/WinButton.h"

namespace client::ui::panels::machine::hud {

// The plate that shows the wins of free spins, over the main button.
class FreeSpinsDisplay : public UIBox {
public:
    explicit FreeSpinsDisplay(const std::shared_ptr<TextureGroup>& textureGroup)
        : UIBox(nullptr, "FreeSpinsWin"), _win(dynamicText(textureGroup, buttons::WinButton::ACTIVE_TEXT)) {}

    void setWin(const std::string& text) { _win->setText(text); }

protected:
    void setUp() override {
        addChild(theme().picture("panels.machine.hud.BlueButton"));
        addChild(_win->getUI());
    }

private:
    const IThemeHelper::Text _win;
};

}  // namespace client::ui::panels::machine::hud
