#pragma once
#include "main/ui/panels/hud/HudControls.h"

namespace client::ui::panels::machine::hud {

// The buttons in the upper corners of a machine, as HudBars lists them: the way home at the left, the settings at the
// right.
class MachineHudTop : public UIBox {
public:
    explicit MachineHudTop(const std::shared_ptr<TextureGroup>& textureGroup);

    UIBox& leftBox() const { return *_left.box(); }
    void tick(double dt);
    void destroy();

protected:
    void setUp() override;

private:
    HudControls _left;
    HudControls _right;
};

}  // namespace client::ui::panels::machine::hud
