#pragma once
#include "main/ui/panels/machine/hud/buttons/MainButtonPart.h"

namespace client::ui::panels::machine::hud::buttons {

// A part that starts a spin: its picture can glow, and is grey while it is disabled.
class SpinButtonBase : public MainButtonPart {
protected:
    SpinButtonBase(std::string id, const std::string& picture);

    void setState(int state) override;
    void setGlow(double alpha);

private:
    const std::shared_ptr<CoreTexture> _upTexture;
    const std::shared_ptr<CoreTexture> _disabledTexture;
    const std::shared_ptr<UIQuad> _glow;
};

}  // namespace client::ui::panels::machine::hud::buttons
