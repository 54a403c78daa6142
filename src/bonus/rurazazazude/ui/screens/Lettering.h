#pragma once
#include "main/ui/FontCore.h"

namespace bonus::rurazazazude::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t YELLOW = 0xFFE03A;
constexpr std::uint32_t RED = 0xFF5A4A;
constexpr std::uint32_t GREEN = 0x7CF05A;

inline TextStyle outlined(const client::ui::FontCore::Font& font, double size, std::uint32_t color) {
    const double outline = std::max(4.0, size / 7);
    return {font,
            size,
            color,
            platform::drawing::FilterList{platform::drawing::GlowFilter{
                .color = 0x06204A, .blurX = outline, .blurY = outline, .strength = 12, .quality = 2}},
            false,
            "center"};
}

// The hand of the cards, and that of the race.
inline TextStyle painted(double size, std::uint32_t color = WHITE) {
    return outlined(FontCore::airstrikeFont, size, color);
}
inline TextStyle stencilled(double size, std::uint32_t color = WHITE) {
    return outlined(FontCore::olijoBoldFont, size, color);
}

}  // namespace bonus::rurazazazude::ui::screens
