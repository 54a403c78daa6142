#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::bridalbliss::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GOLD = 0xFFD66A;
constexpr std::uint32_t MINT = 0xA8F5B8;
constexpr std::uint32_t WINE = 0x8A1040;
constexpr std::uint32_t VIOLET = 0x5A1CB0;

// The hand in which all of the game is written, with an outline of red wine.
inline TextStyle vowed(double size, std::uint32_t color = WHITE) {
    return pick::outlined(FontCore::mainAppFont, size, color, 0x5A1428);
}

// On ivory paper.
inline TextStyle written(double size, std::uint32_t color) {
    return {FontCore::mainAppFont, size, color, {}, false, "center"};
}

}  // namespace bonus::bridalbliss::ui::screens
