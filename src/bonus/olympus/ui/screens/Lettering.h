#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::olympus::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GOLD = 0xFFE25A;

// The hands in which all of the game is written, with an outline of the deep sky.
inline TextStyle outlined(const TextStyle::Font& font, double size, std::uint32_t color) {
    return pick::outlined(font, size, color, 0x0C2460);
}
inline TextStyle classic(double size, std::uint32_t color = WHITE) {
    return outlined(FontCore::cambriaFont, size, color);
}
inline TextStyle classicBold(double size, std::uint32_t color = WHITE) {
    return outlined(FontCore::cambriaBoldFont, size, color);
}

}  // namespace bonus::olympus::ui::screens
