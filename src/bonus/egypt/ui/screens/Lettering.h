#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::egypt::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GOLD = 0xFFDC5A;

// The hand in which all of the game is written, with an outline of lapis.
inline TextStyle carved(double size, std::uint32_t color = WHITE) {
    return pick::outlined(FontCore::lithosProBlackFont, size, color, 0x0C1450);
}

}  // namespace bonus::egypt::ui::screens
