#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::sunkentreasure::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t FOAM = 0x9AFFE0;
constexpr std::uint32_t GOLD = 0xFFE25A;

// The hand in which all of the game is written, with an outline of deep water.
inline TextStyle bubbly(double size, std::uint32_t color = WHITE) {
    return pick::outlined(FontCore::bubbleGumFont, size, color, 0x062C3C);
}

}  // namespace bonus::sunkentreasure::ui::screens
