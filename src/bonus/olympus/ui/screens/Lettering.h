#pragma once
#include "main/ui/FontCore.h"

namespace bonus::olympus::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GOLD = 0xFFE25A;

// The hands in which all of the game is written, with an outline of the deep sky.
inline TextStyle outlined(const TextStyle::Font& font, double size, std::uint32_t color) {
    const double outline = std::max(4.0, size / 7);
    return {font,
            size,
            color,
            platform::drawing::FilterList{platform::drawing::GlowFilter{
                .color = 0x0C2460, .blurX = outline, .blurY = outline, .strength = 10, .quality = 2}},
            false,
            "center"};
}
inline TextStyle classic(double size, std::uint32_t color = WHITE) {
    return outlined(FontCore::cambriaFont, size, color);
}
inline TextStyle classicBold(double size, std::uint32_t color = WHITE) {
    return outlined(FontCore::cambriaBoldFont, size, color);
}

}  // namespace bonus::olympus::ui::screens
