/*
 * Holds the colours, glow filters and text styles of the circus screens; a style is outlined in
 * INK unless other filters are passed.
 */
#pragma once
#include "main/ui/FontCore.h"

namespace bonus::circus::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GOLDEN = 0xFFE04A;
constexpr std::uint32_t GREEN = 0xB4FF5A;
constexpr std::uint32_t INK = 0x2B0A24;

inline platform::drawing::GlowFilter glow(std::uint32_t color, double blur = 4, double strength = 8) {
    return {.color = color, .blurX = blur, .blurY = blur, .strength = strength, .quality = 2};
}

// The face in which the show is written.
inline TextStyle kabel(double size, std::uint32_t color = WHITE, platform::drawing::FilterList filters = {glow(INK)}) {
    return {FontCore::kabelFont, size, color, std::move(filters), false, "center"};
}

// Passed filters replace the default, so the INK glow is named again before the wider, weaker
// orange one.
inline TextStyle prizeStyle() {
    return kabel(36, GOLDEN, {glow(INK), glow(0xFF8A1C, 8, 2)});
}

}  // namespace bonus::circus::ui::screens
