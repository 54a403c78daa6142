#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::africa::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t AMBER = 0xFFD04A;
constexpr std::uint32_t WARNING = 0xD01818;
constexpr std::uint32_t CREAM = 0xFFF0C0;
constexpr std::uint32_t EARTH = 0x4A140C;

// The hand in which all of the game is written.
inline TextStyle carved(double size, std::uint32_t color = WHITE, std::uint32_t outlineColor = EARTH) {
    return pick::outlined(FontCore::arnoldFont, size, color, outlineColor);
}

}  // namespace bonus::africa::ui::screens
