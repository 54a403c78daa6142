#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::ashtaria2::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GOLD = 0xFFDC5A;

// The hand in which all of the game is written, with an outline of cooled lava.
inline TextStyle chronicled(double size, std::uint32_t color = WHITE, const char* align = "center",
                            const FontCore::Font& font = FontCore::timesBoldFont) {
    return pick::outlined(font, size, color, 0x3A0410, align);
}

}  // namespace bonus::ashtaria2::ui::screens
