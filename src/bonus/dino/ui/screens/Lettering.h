#pragma once
#include "main/ui/FontCore.h"

namespace bonus::dino::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t LIME = 0xE4FF6A;
constexpr std::uint32_t ORANGE = 0xFFA028;

// The hand in which all of the game is written, with an outline of burnt earth.
inline TextStyle toonish(double size, std::uint32_t color = WHITE) {
    const double outline = std::max(4.0, size / 7);
    return {FontCore::toonishFont,
            size,
            color,
            platform::drawing::FilterList{platform::drawing::GlowFilter{
                .color = 0x3A140A, .blurX = outline, .blurY = outline, .strength = 10, .quality = 2}},
            false,
            "center"};
}

}  // namespace bonus::dino::ui::screens
