/*
 * Builds the text style shared by this theme's lettering: a dark outline that grows with the type
 * size, and a drop shadow on request.
 */
#include "machine/theme/zazavizuriro/Lettering.h"

#include "main/ui/FontCore.h"

namespace machine::theme::zazavizuriro {

TextStyle Lettering::style(double size, std::uint32_t color, bool shadowed) {
    using namespace platform::drawing;
    constexpr std::uint32_t INK = 0x2B0A24;
    // An eighth of the size but at least 4: size 84 gets 10.5, while size 30 would get 3.75 and is
    // raised to 4.
    const double outline = std::max(4.0, size / 8);
    FilterList filters{GlowFilter{.color = INK, .blurX = outline, .blurY = outline, .strength = 12, .quality = 2}};
    if (shadowed) filters.push_back(DropShadowFilter{.color = INK, .strength = 0.79});
    return {FontCore::rioFont, size, color, std::move(filters), false, "center", -0.3 * size};
}

}  // namespace machine::theme::zazavizuriro
