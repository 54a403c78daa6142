#pragma once
#include "main/Core.h"

namespace client::ui::panels::lobby {

// A tablet's lobby is higher than that of a phone: its parts stand further apart, beneath a velvet valance.
struct LobbyRoom {
    // 0 on a phone, 1 on a screen of 4:3.
    static double extra() { return std::clamp((Core::screenHeight - 450) / 150, 0.0, 1.0); }

    static double betweenRows() { return 24 * extra(); }
    static double tilesDrop() { return 10 * extra(); }
    static double filterLift() { return 22 * extra(); }
    static double pagesDrop() { return 24 * extra(); }
};

}  // namespace client::ui::panels::lobby
