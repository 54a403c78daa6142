#pragma once
#include "main/ui/FontCore.h"

namespace bonus::egypt::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GOLD = 0xFFDC5A;

// The hand in which all of the game is written, with an outline of lapis.
inline TextStyle carved(double size, std::uint32_t color = WHITE) {
    const double outline = std::max(4.0, size / 7);
    return {FontCore::lithosProBlackFont,
            size,
            color,
            platform::drawing::FilterList{platform::drawing::GlowFilter{
                .color = 0x0C1450, .blurX = outline, .blurY = outline, .strength = 10, .quality = 2}},
            false,
            "center"};
}

}  // namespace bonus::egypt::ui::screens
