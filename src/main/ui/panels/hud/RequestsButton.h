#pragma once
#include "main/ui/panels/hud/RequestsCounter.h"

namespace client::ui::panels::hud {

// Opens the inbox, and tells how much waits there.
class RequestsButton : public UIBox {
public:
    explicit RequestsButton(const HudParts& parts);

    void setActive(bool active);
    void tick(double dt) { _counter->tick(dt); }

private:
    const std::shared_ptr<IButton> _button;
    const std::shared_ptr<RequestsCounter> _counter;
    // For a bar that shows a resting button without its colours.
    const std::shared_ptr<CoreTexture> _greyIcon;
};

}  // namespace client::ui::panels::hud
