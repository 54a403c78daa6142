#pragma once
#include "machine/Forward.h"
#include "main/ui/panels/hud/HudControls.h"

namespace client::ui::panels::machine::hud {

// The buttons in the upper corners of a machine, as HudBars lists them: the way home at the left, the settings at the
// right.
class MachineHudTop : public UIBox {
public:
    MachineHudTop(const MachineBase& machine, const std::shared_ptr<TextureGroup>& textureGroup);

    UIBox& leftBox() const { return *_leftBox; }
    void resizeH();
    void tick(double dt);
    void destroy();

protected:
    void setUp() override;

private:
    const MachineBase& _machine;
    HudControls _left;
    HudControls _side;
    HudControls _right;
    const std::shared_ptr<UIVBox> _leftBox = create<UIVBox>();
};

}  // namespace client::ui::panels::machine::hud
