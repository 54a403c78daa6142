#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::soundgirls::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t MAGENTA = 0xFF5AF4;
constexpr std::uint32_t CYAN = 0x5AFFFD;
constexpr std::uint32_t RED = 0xFF5A6A;
constexpr std::uint32_t NIGHT = 0x14062C;

// The hand in which all of the game is written: neon on the dark of the club.
inline TextStyle retro(double size, std::uint32_t color = WHITE, double thickness = pick::THIN) {
    return pick::outlined(FontCore::retroFont, size, color, NIGHT, "center", thickness);
}

}  // namespace bonus::soundgirls::ui::screens
