/*
 * Lays out three groups of buttons along the top edge: two at the left, one below the other, and
 * one at the right. setUp() places them once, and resizeH() then shrinks the lower left group to
 * keep it clear of the machine. Ticks and destruction are passed on to each group.
 */
#include "main/ui/panels/machine/hud/MachineHudTop.h"

#include "machine/DesignViewSafeZone.h"
#include "main/ui/panels/hud/HudBars.h"
#include "main/ui/panels/hud/MachineSides.h"
#include "main/ui/panels/machine/hud/HudTheme.h"

namespace client::ui::panels::machine::hud {

namespace {

constexpr double TOP_BUTTON_GAP = 6;

// A high screen has room above the machine, but little at its side.
HudControls::Direction directionAtLeft() {
    using ::machine::DesignViewSafeZone;
    // Asked only in the constructor, so a later resize does not turn the row into a column.
    const bool isHigh = DesignViewSafeZone::getSnappedDesignRatioConstant() >= DesignViewSafeZone::ASPECT_RATIO_3_2;
    return isHigh ? HudControls::Direction::ROW : HudControls::Direction::COLUMN;
}

}  // namespace

MachineHudTop::MachineHudTop(const MachineBase& machine, const std::shared_ptr<TextureGroup>& textureGroup)
    : _machine(machine),
      _left(HudBars::MACHINE_TOP_LEFT, {textureGroup, theme()}, TOP_BUTTON_GAP, directionAtLeft()),
      _side(HudBars::MACHINE_SIDE, {textureGroup, theme()}, TOP_BUTTON_GAP, HudControls::Direction::COLUMN),
      _right(HudBars::MACHINE_TOP_RIGHT, {textureGroup, theme()}, TOP_BUTTON_GAP) {}

void MachineHudTop::setUp() {
    setFillMode(true, false);
    setPadding(TOP_BUTTON_GAP);
    attachTop();
    _left.box()->attachLeft();
    _side.box()->attachLeft();
    // Both left groups share this box, so hiding leftBox() hides them together.
    _leftBox->setGap(TOP_BUTTON_GAP);
    _leftBox->attachLeft();
    _leftBox->attachTop();
    _right.box()->attachRight();
    _right.box()->attachTop();
    with(sharedFrom(this), {with(_leftBox, {_left.box(), _side.box()}), _right.box()});
}

// What stands at the side ends above the numbers of the machine's lines, or beside them.
void MachineHudTop::resizeH() {
    using panels::hud::MachineSides;
    // The two gaps are the padding above the first group and the space between the groups.
    const double top = _left.box()->getHeight() + 2 * TOP_BUTTON_GAP;
    const double above = (MachineSides::aboveNumbers(_machine) - top) / _side.box()->getHeight();
    const double beside = (MachineSides::left(_machine) - TOP_BUTTON_GAP) / _side.box()->getWidth();
    // Fitting one way is enough, so the larger scale wins. With 200 above the numbers, a top of 72
    // and a side box 160 high, above is 0.8; if beside is 0.5, the scale is 0.8. It never exceeds
    // full size, nor drops below half even where neither way fits.
    const double scale = std::clamp(std::max(above, beside), 0.5, 1.0);
    _side.box()->setScale(scale, scale);
}

void MachineHudTop::tick(double dt) {
    _left.tick(dt);
    _side.tick(dt);
    _right.tick(dt);
}

void MachineHudTop::destroy() {
    _left.destroy();
    _side.destroy();
    _right.destroy();
}

}  // namespace client::ui::panels::machine::hud
