#pragma once
#include "main/ui/FontCore.h"

namespace bonus::bridalbliss::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GOLD = 0xFFD66A;
constexpr std::uint32_t PEACH = 0xFFC8A8;
constexpr std::uint32_t MINT = 0xA8F5B8;

// The hand in which all of the game is written, with an outline of red wine.
inline TextStyle vowed(double size, std::uint32_t color = WHITE) {
    const double outline = std::max(4.0, size / 7);
    return {FontCore::mainAppFont,
            size,
            color,
            platform::drawing::FilterList{platform::drawing::GlowFilter{
                .color = 0x5A1428, .blurX = outline, .blurY = outline, .strength = 12, .quality = 2}},
            false,
            "center"};
}

}  // namespace bonus::bridalbliss::ui::screens
