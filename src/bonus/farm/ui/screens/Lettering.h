#pragma once
#include "main/ui/FontCore.h"

namespace bonus::farm::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t STRAW = 0xFFE45A;

// With an outline of dark wood.
inline TextStyle outlined(const TextStyle::Font& font, double size, std::uint32_t color = WHITE) {
    const double outline = std::max(4.0, size / 7);
    return {font,
            size,
            color,
            platform::drawing::FilterList{platform::drawing::GlowFilter{
                .color = 0x4A140C, .blurX = outline, .blurY = outline, .strength = 10, .quality = 2}},
            false,
            "center"};
}

// The hand of headings and buttons.
inline TextStyle rustic(double size, std::uint32_t color = WHITE) {
    return outlined(FontCore::rustlerFont, size, color);
}

}  // namespace bonus::farm::ui::screens
