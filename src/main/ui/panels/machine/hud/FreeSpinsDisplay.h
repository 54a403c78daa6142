#pragma once
#include "main/ui/panels/machine/hud/WinLabel.h"

namespace client::ui::panels::machine::hud {

// The plate that shows the wins of free spins, over the main button.
class FreeSpinsDisplay : public UIBox {
public:
    explicit FreeSpinsDisplay(const std::shared_ptr<TextureGroup>& textureGroup)
        : UIBox(nullptr, "FreeSpinsWin"), _label(create<WinLabel>(textureGroup, "GOOD LUCK!")) {}

    void setWin(const std::string& text) { _label->setWin(text); }

protected:
    void setUp() override {
        addChild(theme().picture("panels.machine.hud.BlueButton"));
        addChild(_label);
    }

private:
    const std::shared_ptr<WinLabel> _label;
};

}  // namespace client::ui::panels::machine::hud
