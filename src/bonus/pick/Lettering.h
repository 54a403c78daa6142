#pragma once
#include "main/ui/FontCore.h"

namespace bonus::pick {

// How thick an outline is, by the size of its letters. Those on a ground of their own colour take the thick one.
constexpr double THIN = 1 / 7.0;
constexpr double THICK = 1 / 3.0;

// Letters whose outline grows with them.
inline TextStyle outlined(const TextStyle::Font& font, double size, std::uint32_t color, std::uint32_t outlineColor,
                          const char* align = "center", double thickness = THIN) {
    const double outline = std::max(4.0, size * thickness);
    return {font,
            size,
            color,
            platform::drawing::FilterList{platform::drawing::GlowFilter{
                .color = outlineColor, .blurX = outline, .blurY = outline, .strength = 10, .quality = 2}},
            false,
            align};
}

}  // namespace bonus::pick
