#pragma once
#include "main/ui/FontCore.h"

namespace bonus::vodivivavoziz::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GOLD = 0xFFDC3C;
constexpr std::uint32_t PALE_BLUE = 0xBFE8FF;
constexpr std::uint32_t RED = 0xFF6A5A;
constexpr std::uint32_t INK = 0x2A2414;  // on parchment, without an outline

// The hand in which all of the game is written, with an outline of night.
inline TextStyle hewn(double size, std::uint32_t color = WHITE) {
    const double outline = std::max(4.0, size / 7);
    platform::drawing::FilterList filters;
    if (color != INK) {
        filters.push_back(platform::drawing::GlowFilter{
            .color = 0x0C1A20, .blurX = outline, .blurY = outline, .strength = 10, .quality = 2});
    }
    return {FontCore::contraFont, size, color, std::move(filters), false, "center"};
}

}  // namespace bonus::vodivivavoziz::ui::screens
