#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::beach::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t SUN = 0xFFE04A;

// The hand in which all of the game is written, with an outline of deep water.
inline TextStyle beachy(double size, std::uint32_t color = WHITE) {
    return pick::outlined(FontCore::arnoldFont, size, color, 0x0B3A5C);
}

}  // namespace bonus::beach::ui::screens
