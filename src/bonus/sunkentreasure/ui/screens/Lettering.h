#pragma once
#include "main/ui/FontCore.h"

namespace bonus::sunkentreasure::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t FOAM = 0x9AFFE0;
constexpr std::uint32_t CORAL = 0xFFB08A;
constexpr std::uint32_t GOLD = 0xFFE25A;

// The hand in which all of the game is written, with an outline of deep water.
inline TextStyle bubbly(double size, std::uint32_t color = WHITE) {
    const double outline = std::max(4.0, size / 7);
    return {FontCore::bubbleGumFont,
            size,
            color,
            platform::drawing::FilterList{platform::drawing::GlowFilter{
                .color = 0x062C3C, .blurX = outline, .blurY = outline, .strength = 10, .quality = 2}},
            false,
            "center"};
}

}  // namespace bonus::sunkentreasure::ui::screens
