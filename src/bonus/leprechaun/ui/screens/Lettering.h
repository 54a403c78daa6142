#pragma once
#include "main/ui/FontCore.h"

namespace bonus::leprechaun::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GOLD = 0xFFD24A;
constexpr std::uint32_t CLOVER = 0x9CF58A;

// The hand in which all of the game is written, with an outline of deep wood.
inline TextStyle carved(double size, std::uint32_t color = WHITE) {
    const double outline = std::max(4.0, size / 7);
    return {FontCore::cambriaBoldFont,
            size,
            color,
            platform::drawing::FilterList{platform::drawing::GlowFilter{
                .color = 0x06281A, .blurX = outline, .blurY = outline, .strength = 12, .quality = 2}},
            false,
            "center"};
}

}  // namespace bonus::leprechaun::ui::screens
