#pragma once
#include "machine/Forward.h"

namespace client::ui::panels::hud {

// What a machine leaves free of the screen's width at its sides, beyond its frame and the numbers of its lines.
struct MachineSides {
    static double left(const MachineBase& machine);
    static double right(const MachineBase& machine);
    static double aboveNumbers(const MachineBase& machine);  // of the height, where it has such numbers
};

}  // namespace client::ui::panels::hud
