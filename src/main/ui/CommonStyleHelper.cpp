/*
 * Builds the text styles and filter lists from which the header's constants are made. What a Look
 * leaves unset is passed on unset, not replaced by a default.
 */
#include "main/ui/CommonStyleHelper.h"

namespace client::ui {

TextStyle CommonStyleHelper::style(double size, std::uint32_t color, Look look) {
    return {std::move(look.font), size, color, std::move(look.filters), false, std::move(look.align), look.leading};
}

CommonStyleHelper::FilterList CommonStyleHelper::glow(std::uint32_t color, double blur, double strength) {
    // One blur value serves both directions, so the glow spreads evenly.
    return {platform::drawing::GlowFilter{.color = color, .blurX = blur, .blurY = blur, .strength = strength}};
}

CommonStyleHelper::FilterList CommonStyleHelper::titleShadow(double blur) {
    // The negative distance throws the shadow opposite to its angle: about 256 degrees acts like
    // 76.
    return {platform::drawing::DropShadowFilter{
        .distance = -2, .angle = 255.99942428103984, .color = 0x31120A, .blurX = blur, .blurY = blur, .strength = 15}};
}

}  // namespace client::ui
