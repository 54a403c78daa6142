#pragma once
#include "main/ui/FontCore.h"

namespace bonus::pick {

// Letters whose outline grows with them.
inline TextStyle outlined(const TextStyle::Font& font, double size, std::uint32_t color, std::uint32_t outlineColor,
                          const char* align = "center") {
    const double outline = std::max(4.0, size / 7);
    return {font,
            size,
            color,
            platform::drawing::FilterList{platform::drawing::GlowFilter{
                .color = outlineColor, .blurX = outline, .blurY = outline, .strength = 10, .quality = 2}},
            false,
            align};
}

}  // namespace bonus::pick
