/*
 * Measures the free room around a machine: half the screen's width less the scaled distance from
 * the machine's middle to its outermost edge at that side. left and right share one calculation
 * and differ in the signs they give the reel offset and the line point. aboveNumbers gives a
 * height instead, from the top of the screen down to the top of the left numbers.
 */
#include "main/ui/panels/hud/MachineSides.h"

#include "machine/MachineBase.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"

namespace client::ui::panels::hud {

namespace {

// Both in the machine's units, from its middle.
double roomBeyond(const MachineBase& machine, double reelEdge, double lineNumbers) {
    constexpr double REEL_BORDER = 28;
    constexpr double HALF_LINE_NUMBER = 16;
    const double frame = reelEdge + REEL_BORDER;
    const bool hasNumbers = machine.getMachineSettings().showLineNumbers;
    // Whichever reaches further out counts. A reel edge at 300 puts the frame at 328, and numbers
    // centred at 320 reach 336, so 336 is taken.
    const double edge = hasNumbers ? std::max(frame, lineNumbers + HALF_LINE_NUMBER) : frame;
    return Core::screenWidth / 2 - edge * machine.getScale();
}

}  // namespace

double MachineSides::left(const MachineBase& machine) {
    const MachineSettings& settings = machine.getMachineSettings();
    return roomBeyond(machine, settings.getReelWidth() / 2 - settings.reelOffset.x, -settings.leftLinePoint.x);
}

double MachineSides::aboveNumbers(const MachineBase& machine) {
    constexpr double HALF_HEIGHT = 12;
    const double top = machine.getMachineSettings().leftLinePoint.y - HALF_HEIGHT;
    return Core::screenHeight / 2 + machine.getVOffset() + top * machine.getScale();
}

double MachineSides::right(const MachineBase& machine) {
    const MachineSettings& settings = machine.getMachineSettings();
    return roomBeyond(machine, settings.getReelWidth() / 2 + settings.reelOffset.x, settings.rightLinePoint.x);
}

}  // namespace client::ui::panels::hud
