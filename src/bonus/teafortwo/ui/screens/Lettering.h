#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::teafortwo::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t CREAM = 0xFFF6D8;
constexpr std::uint32_t HONEY = 0xFFC52A;
constexpr std::uint32_t LEAF = 0x8CF08A;
constexpr std::uint32_t ROSE = 0xFF8AB4;

// The hand in which all of the game is written, with an outline of dark tea.
inline TextStyle iced(double size, std::uint32_t color = WHITE, double thickness = pick::THIN) {
    return pick::outlined(FontCore::chinaCatFont, size, color, 0x4A1C1A, "center", thickness);
}

}  // namespace bonus::teafortwo::ui::screens
