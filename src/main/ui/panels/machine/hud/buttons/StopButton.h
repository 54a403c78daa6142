#pragma once
#include "main/ui/panels/machine/hud/buttons/MainButtonPart.h"

namespace client::ui::panels::machine::hud::buttons {

// STOP, with a lamp in it. Unlit it still takes taps; disabled it takes none.
class StopButton : public MainButtonPart {
public:
    explicit StopButton(const std::shared_ptr<TextureGroup>& textureGroup);

    void powerUp(bool delay = true);  // also enables and shows it
    void powerDown();
    void tick(double dt) override;

protected:
    void setState(int state) override;

private:
    const std::shared_ptr<UIBox> _onFace;
    std::optional<GameTween> _fade;
    bool _isPowered = false;
};

}  // namespace client::ui::panels::machine::hud::buttons
