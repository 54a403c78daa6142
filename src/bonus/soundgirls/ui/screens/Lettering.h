#pragma once
#include "main/ui/FontCore.h"

namespace bonus::soundgirls::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t MAGENTA = 0xFF5AF4;
constexpr std::uint32_t CYAN = 0x5AFFFD;
constexpr std::uint32_t RED = 0xFF5A6A;
constexpr std::uint32_t NIGHT = 0x14062C;

// The hand in which all of the game is written: neon on the dark of the club. Its letters are bundles of thin tubes,
// and the light between them makes them one.
inline TextStyle retro(double size, std::uint32_t color = WHITE) {
    using platform::drawing::GlowFilter;
    const double outline = std::max(3.0, size / 8);
    return {FontCore::retroFont,
            size,
            color,
            platform::drawing::FilterList{
                GlowFilter{.color = color, .alpha = 0.55, .blurX = 2, .blurY = 2, .strength = 3},
                GlowFilter{.color = NIGHT, .blurX = outline, .blurY = outline, .strength = 12, .quality = 2}},
            false,
            "center"};
}

// The spaces of that face are too narrow to part words, or the thousands of a French amount.
inline std::string apart(std::string words) {
    for (const std::string space : {" ", "\u00A0"}) words = base::text::replaceAll(words, space, space + space);
    return words;
}

}  // namespace bonus::soundgirls::ui::screens
