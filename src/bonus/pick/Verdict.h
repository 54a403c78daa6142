#pragma once
#include "main/ui/FontCore.h"

namespace bonus::pick {

// The ribbon that rises over the board once the game is over: green for a win, red for a loss.
struct Verdict {
    const char* won = "WELL DONE";
    const char* lost = "GAME OVER";
    const char* wonRibbon = "VerdictWon";  // pictures of the bonus atlas
    const char* lostRibbon = "VerdictLost";
    TextStyle::Font font = {};
    double size = 80;
    double width = 350;  // of its words
    Point at = {};       // where it comes to rest, in the scene
    double rise = 0;
    double seconds = 0.5;             // that it takes
    std::optional<double> delay = 0;  // after the ending has started; none: the game shows it itself

    TextStyle style(bool didWin) const {
        using namespace platform::drawing;
        const std::uint32_t color = didWin ? 0xF4FFD8 : 0xFFEEDC;
        const std::uint32_t shade = didWin ? 0x5CB81C : 0xE0506A;
        const std::uint32_t rim = didWin ? 0x04300A : 0x3A0410;
        const double edge = size / 30;
        return {
            font, size, color,
            FilterList{BevelFilter{.distance = edge,
                                   .angle = 90,
                                   .highlightColor = 0xFFFFFF,
                                   .shadowColor = shade,
                                   .shadowAlpha = 0.8,
                                   .blurX = edge,
                                   .blurY = edge},
                       GlowFilter{.color = rim, .blurX = 5 * edge, .blurY = 5 * edge, .strength = 8, .quality = 2}}};
    }
};

}  // namespace bonus::pick
