#pragma once
#include "main/ui/buttons/IButton.h"
#include "main/ui/dialogs/spinwin/StarBurstManager.h"

namespace client::ui::panels::hud {

// Stars that fly out of a button of a bar, which pulses after them. Its owner ticks it.
class ButtonBurst {
public:
    explicit ButtonBurst(TextureGroup& textureGroup) : _stars(textureGroup, {}, true) {}

    void attach(std::shared_ptr<IButton> button, Container2d& container);  // that the button stands in
    void start();
    void stop() { _pulseDelay.reset(); }
    void tick(double dt);

private:
    StarBurstManager _stars;
    std::shared_ptr<IButton> _button;
    std::optional<TickDelay> _pulseDelay;
};

}  // namespace client::ui::panels::hud
