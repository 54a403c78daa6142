#pragma once
#include "main/ui/FontCore.h"

namespace bonus::dog::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t AMBER = 0xFFC93A;

// The hand in which all of the game is written, with an outline of dark earth.
inline TextStyle comic(double size, std::uint32_t color = WHITE) {
    const double outline = std::max(4.0, size / 7);
    return {FontCore::komikaFont,
            size,
            color,
            platform::drawing::FilterList{platform::drawing::GlowFilter{
                .color = 0x3A1A08, .blurX = outline, .blurY = outline, .strength = 10, .quality = 2}},
            false,
            "center"};
}

}  // namespace bonus::dog::ui::screens
