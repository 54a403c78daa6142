#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::bridalbliss::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GOLD = 0xFFD66A;
constexpr std::uint32_t PEACH = 0xFFC8A8;
constexpr std::uint32_t MINT = 0xA8F5B8;

// The hand in which all of the game is written, with an outline of red wine.
inline TextStyle vowed(double size, std::uint32_t color = WHITE) {
    return pick::outlined(FontCore::mainAppFont, size, color, 0x5A1428);
}

}  // namespace bonus::bridalbliss::ui::screens
