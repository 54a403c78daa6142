#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::ashtaria::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t SAFFRON = 0xFFD24A;

// With an outline of plum.
inline TextStyle outlined(const TextStyle::Font& font, double size, std::uint32_t color) {
    return pick::outlined(font, size, color, 0x3A0634);
}

// What is said, and what is praised.
inline TextStyle plain(double size, std::uint32_t color = WHITE) {
    return outlined(FontCore::timesFont, size, color);
}
inline TextStyle ornate(double size, std::uint32_t color = SAFFRON) {
    return outlined(FontCore::oldLondonFont, size, color);
}

}  // namespace bonus::ashtaria::ui::screens
