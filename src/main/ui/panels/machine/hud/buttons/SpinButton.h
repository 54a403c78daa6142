#pragma once
#include "main/ui/panels/machine/hud/buttons/SpinButtonBase.h"

namespace client::ui::panels::machine::hud::buttons {

// SPIN, which pulses for a player who waits.
class SpinButton : public SpinButtonBase {
public:
    SpinButton(const std::shared_ptr<TextureGroup>& textureGroup, bool hideAutoSpin);

    void setFlashing(bool enabled, double delaySeconds = 0);
    void setEnabled(bool active);
    void tick(double dt) override;

private:
    std::vector<std::shared_ptr<IText>> _labels;
    std::optional<double> _flashTime;  // seconds; below 0 while the delay runs
};

}  // namespace client::ui::panels::machine::hud::buttons
