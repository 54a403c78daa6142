#pragma once
#include "main/ui/FontCore.h"

namespace bonus::pick {

// What rises over the board once the game is over: green for a win, red for a loss.
struct Verdict {
    const char* won = "WELL DONE";
    const char* lost = "GAME OVER";
    TextStyle::Font font = {};
    double size = 80;
    Point at = {};  // where it comes to rest, in the scene
    double rise = 0;
    double seconds = 0.5;             // that it takes
    std::optional<double> delay = 0;  // after the ending has started; none: the game shows it itself

    TextStyle style(bool didWin) const {
        using namespace platform::drawing;
        const std::uint32_t color = didWin ? 0x30D600 : 0xFF2828;
        const std::uint32_t light = didWin ? 0xA8FF50 : 0xFF9A90;
        const std::uint32_t rim = didWin ? 0x04300A : 0x3A0410;
        const double edge = size / 30;
        return {
            font, size, color,
            FilterList{BevelFilter{.distance = edge,
                                   .angle = 90,
                                   .highlightColor = light,
                                   .shadowColor = rim,
                                   .shadowAlpha = 0.5,
                                   .blurX = edge,
                                   .blurY = edge},
                       GlowFilter{.color = rim, .blurX = 5 * edge, .blurY = 5 * edge, .strength = 8, .quality = 2}}};
    }
};

}  // namespace bonus::pick
