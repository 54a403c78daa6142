#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::dog::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t AMBER = 0xFFC93A;

// The hand in which all of the game is written, with an outline of dark earth.
inline TextStyle comic(double size, std::uint32_t color = WHITE, double thickness = pick::THIN) {
    return pick::outlined(FontCore::komikaFont, size, color, 0x3A1A08, "center", thickness);
}

}  // namespace bonus::dog::ui::screens
