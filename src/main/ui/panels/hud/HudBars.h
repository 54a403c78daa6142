#pragma once
#include "main/ui/panels/hud/HudControls.h"

namespace client::ui::panels::hud {

// What stands in the bars of the lobby and of a machine, from left to right, or from the top down. A feature adds a
// row, whose function makes its control and stands in its own folder. Beside these, the bars have what is always there:
// the balance, the bet and the main button. They share the width that these leave.
struct HudBars {
    using Controls = const std::vector<HudEntry>;

    static Controls LOBBY_TOP;
    static Controls LOBBY_LEFT;
    static Controls LOBBY_CENTER;
    static Controls LOBBY_RIGHT;  // after the balance

    static Controls MACHINE_TOP_LEFT;
    static Controls MACHINE_SIDE;  // under those
    static Controls MACHINE_TOP_RIGHT;
    static Controls MACHINE_LEFT;
    static Controls MACHINE_CENTER;
    static Controls MACHINE_SHELF;  // above the bar and its DOUBLE button, at the left edge
};

}  // namespace client::ui::panels::hud

using client::ui::panels::hud::HudBars;
