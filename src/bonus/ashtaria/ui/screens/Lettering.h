#pragma once
#include "main/ui/FontCore.h"

namespace bonus::ashtaria::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t SAFFRON = 0xFFD24A;

// With an outline of plum.
inline TextStyle outlined(const TextStyle::Font& font, double size, std::uint32_t color) {
    const double outline = std::max(4.0, size / 7);
    return {font,
            size,
            color,
            platform::drawing::FilterList{platform::drawing::GlowFilter{
                .color = 0x3A0634, .blurX = outline, .blurY = outline, .strength = 10, .quality = 2}},
            false,
            "center"};
}

// What is said, and what is praised.
inline TextStyle plain(double size, std::uint32_t color = WHITE) {
    return outlined(FontCore::timesFont, size, color);
}
inline TextStyle ornate(double size, std::uint32_t color = SAFFRON) {
    return outlined(FontCore::oldLondonFont, size, color);
}

}  // namespace bonus::ashtaria::ui::screens
