#pragma once
#include "main/ui/FontCore.h"

namespace bonus::ashtaria2::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GOLD = 0xFFDC5A;

// The hand in which all of the game is written, with an outline of cooled lava.
inline TextStyle chronicled(double size, std::uint32_t color = WHITE, const char* align = "center",
                            const FontCore::Font& font = FontCore::timesBoldFont) {
    const double outline = std::max(4.0, size / 7);
    return {font,
            size,
            color,
            platform::drawing::FilterList{platform::drawing::GlowFilter{
                .color = 0x3A0410, .blurX = outline, .blurY = outline, .strength = 10, .quality = 2}},
            false,
            align};
}

}  // namespace bonus::ashtaria2::ui::screens
