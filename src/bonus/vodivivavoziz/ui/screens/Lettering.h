#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::vodivivavoziz::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GOLD = 0xFFDC3C;
constexpr std::uint32_t PALE_BLUE = 0xBFE8FF;
constexpr std::uint32_t RED = 0xFF6A5A;
constexpr std::uint32_t INK = 0x2A2414;  // on parchment, without an outline

// The hand in which all of the game is written, with an outline of night.
inline TextStyle hewn(double size, std::uint32_t color = WHITE) {
    if (color == INK) return {FontCore::contraFont, size, color, platform::drawing::FilterList{}, false, "center"};
    return pick::outlined(FontCore::contraFont, size, color, 0x0C1A20);
}

}  // namespace bonus::vodivivavoziz::ui::screens
