#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::rurazazazude::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t YELLOW = 0xFFE03A;
constexpr std::uint32_t RED = 0xFF5A4A;
constexpr std::uint32_t GREEN = 0x7CF05A;

// With an outline of the pool's deep end.
inline TextStyle outlined(const TextStyle::Font& font, double size, std::uint32_t color) {
    return pick::outlined(font, size, color, 0x06204A);
}

// The hand of the cards, and that of the race.
inline TextStyle painted(double size, std::uint32_t color = WHITE) {
    return outlined(FontCore::airstrikeFont, size, color);
}
inline TextStyle stencilled(double size, std::uint32_t color = WHITE) {
    return outlined(FontCore::olijoBoldFont, size, color);
}

}  // namespace bonus::rurazazazude::ui::screens
