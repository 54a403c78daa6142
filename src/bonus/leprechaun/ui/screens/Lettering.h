#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::leprechaun::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GOLD = 0xFFD24A;
constexpr std::uint32_t CLOVER = 0x9CF58A;

// The hand in which all of the game is written, with an outline of deep wood.
inline TextStyle carved(double size, std::uint32_t color = WHITE) {
    return pick::outlined(FontCore::cambriaBoldFont, size, color, 0x06281A);
}

}  // namespace bonus::leprechaun::ui::screens
