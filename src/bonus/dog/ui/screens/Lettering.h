#pragma once
#include "bonus/pick/Lettering.h"

namespace bonus::dog::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t AMBER = 0xFFC93A;
constexpr std::uint32_t EARTH = 0x3A1A08;

// The hand in which all of the game is written, with an outline of dark earth.
inline TextStyle comic(double size, std::uint32_t color = WHITE, double thickness = pick::THIN) {
    return pick::outlined(FontCore::komikaFont, size, color, EARTH, "center", thickness);
}
// With a rim of light, for letters in a deep colour on the earth itself.
inline TextStyle rimmed(double size, std::uint32_t color) {
    using platform::drawing::GlowFilter;
    const double rim = size / 9;
    const double outline = size / 5;
    return {FontCore::komikaFont,
            size,
            color,
            platform::drawing::FilterList{
                GlowFilter{.color = WHITE, .blurX = rim, .blurY = rim, .strength = 10, .quality = 2},
                GlowFilter{.color = EARTH, .blurX = outline, .blurY = outline, .strength = 10, .quality = 2}},
            false,
            "center"};
}

}  // namespace bonus::dog::ui::screens
