#include "main/ui/panels/machine/hud/MachineHudTop.h"

#include "main/ui/panels/hud/HudBars.h"
#include "main/ui/panels/machine/hud/HudTheme.h"

namespace client::ui::panels::machine::hud {

namespace {

constexpr double TOP_BUTTON_GAP = 6;

}  // namespace

MachineHudTop::MachineHudTop(const std::shared_ptr<TextureGroup>& textureGroup)
    : _left(HudBars::MACHINE_TOP_LEFT, {textureGroup, theme()}, TOP_BUTTON_GAP, HudControls::Direction::COLUMN),
      _right(HudBars::MACHINE_TOP_RIGHT, {textureGroup, theme()}, TOP_BUTTON_GAP) {}

void MachineHudTop::setUp() {
    setFillMode(true, false);
    setPadding(TOP_BUTTON_GAP);
    attachTop();
    _left.box()->attachLeft();
    _left.box()->attachTop();
    _right.box()->attachRight();
    _right.box()->attachTop();
    with(sharedFrom(this), {_left.box(), _right.box()});
}

void MachineHudTop::tick(double dt) {
    _left.tick(dt);
    _right.tick(dt);
}

void MachineHudTop::destroy() {
    _left.destroy();
    _right.destroy();
}

}  // namespace client::ui::panels::machine::hud
