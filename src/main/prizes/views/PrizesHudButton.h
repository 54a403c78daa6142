/*
 * A HUD button with a burst effect: burst() starts it, and tick() has to hand it the time that
 * passes.
 */
#pragma once
#include "main/ui/panels/hud/ButtonBurst.h"
#include "main/ui/panels/hud/HudControls.h"

namespace client::prizes::views {

// Opens the collection of the open machine.
class PrizesHudButton : public UIBox {
public:
    explicit PrizesHudButton(const HudParts& parts);

    void burst() { _burst.start(); }
    void tick(double dt) { _burst.tick(dt); }
    void destroy();

protected:
    void setUp() override;

private:
    const std::shared_ptr<IButton> _button;
    ui::panels::hud::ButtonBurst _burst;
};

}  // namespace client::prizes::views
