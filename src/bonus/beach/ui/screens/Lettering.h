#pragma once
#include "main/ui/FontCore.h"

namespace bonus::beach::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t SUN = 0xFFE04A;

// The hand in which all of the game is written, with an outline of deep water.
inline TextStyle beachy(double size, std::uint32_t color = WHITE) {
    const double outline = std::max(4.0, size / 7);
    return {FontCore::arnoldFont,
            size,
            color,
            platform::drawing::FilterList{platform::drawing::GlowFilter{
                .color = 0x0B3A5C, .blurX = outline, .blurY = outline, .strength = 10, .quality = 2}},
            false,
            "center"};
}

}  // namespace bonus::beach::ui::screens
