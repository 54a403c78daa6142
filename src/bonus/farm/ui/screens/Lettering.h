#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::farm::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t STRAW = 0xFFE45A;

// With an outline of dark wood.
inline TextStyle outlined(const TextStyle::Font& font, double size, std::uint32_t color = WHITE) {
    return pick::outlined(font, size, color, 0x4A140C);
}

// The hand of headings and buttons.
inline TextStyle rustic(double size, std::uint32_t color = WHITE) {
    return outlined(FontCore::rustlerFont, size, color);
}

}  // namespace bonus::farm::ui::screens
