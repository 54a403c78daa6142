#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::dino::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t LIME = 0xE4FF6A;
constexpr std::uint32_t ORANGE = 0xFFA028;

// The hand in which all of the game is written, with an outline of burnt earth.
inline TextStyle toonish(double size, std::uint32_t color = WHITE) {
    return pick::outlined(FontCore::toonishFont, size, color, 0x3A140A);
}

}  // namespace bonus::dino::ui::screens
