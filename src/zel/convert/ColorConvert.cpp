/*
 * Mixes, parses and measures colours, by splitting a packed number into red, green and blue.
 * Tinting works on channels of 0 to 255, the hue on channels of 0 to 1. Text goes through one
 * parser of hexadecimal digits, which the keyword lookup falls back on.
 */
#include "zel/convert/ColorConvert.h"

#include <algorithm>
#include <cmath>

#include "base/Number.h"

namespace zel::convert {

namespace {

double red(std::uint32_t color) {
    return color >> 16 & 0xFF;
}
double green(std::uint32_t color) {
    return color >> 8 & 0xFF;
}
double blue(std::uint32_t color) {
    return color & 0xFF;
}

ColorConvert::Channels channels(std::uint32_t color) {
    return {red(color) / 255, green(color) / 255, blue(color) / 255};
}

std::uint32_t hexadecimal(std::string_view text) {
    constexpr std::string_view DIGITS = "0123456789abcdefABCDEF";
    // A first character that is no digit, as in "#ff0000", gives 0 without any parsing.
    if (text.empty() || DIGITS.find(text[0]) == std::string_view::npos) return 0;
    return base::number::toUint32(base::number::parseInt(text, 16));
}

}  // namespace

platform::drawing::ColorTransform ColorConvert::createTintTransform(std::uint32_t color, double amount) {
    const double rest = 1 - amount;
    // Four multipliers, then four offsets. With 0xFF0000 and an amount of 0.25, red becomes 0.75
    // of itself plus 63.75, green and blue just 0.75 of themselves; alpha stays.
    return {rest, rest, rest, 1, amount * red(color), amount * green(color), amount * blue(color), 0};
}

std::uint32_t ColorConvert::tintColor(std::uint32_t color, std::uint32_t tintColor, double amount) {
    const auto mixed = [amount](double from, double to) {
        // A channel of 100 mixed half and half with 200 gives 150. The cap keeps a sum above 255
        // from spilling into the next channel once it is shifted.
        return base::number::toUint32(std::min(255.0, from * (1 - amount) + amount * to));
    };
    return mixed(red(color), red(tintColor)) << 16 | mixed(green(color), green(tintColor)) << 8 |
           mixed(blue(color), blue(tintColor));
}

// Each row weighs red, green and blue for one output channel. The weights add up to about 1, so
// greys keep their brightness; the last row leaves alpha alone.
platform::drawing::ColorMatrixFilter ColorConvert::createDesaturateFilter() {
    // clang-format off
    return {{0.30862703919410706, 0.6093761920928955, 0.08199679851531982, 0, 0,
             0.3085879683494568,  0.6094152331352234, 0.08199679851531982, 0, 0,
             0.3085879683494568,  0.6093761920928955, 0.0820358619093895,  0, 0,
             0,                   0,                  0,                   1, 0}};
    // clang-format on
}

ColorConvert::Channels ColorConvert::getColorValues(std::string_view color) {
    return channels(hexadecimal(color));
}

double ColorConvert::getHue(std::uint32_t rgb) {
    const auto [r, g, b] = channels(rgb);
    // The two colour axes of YUV, whose angle is the hue: pure red gives about 1.81. For a grey
    // both sums come to about zero, so its angle means nothing.
    const double u = -0.14713769751693 * r - 0.28886230248307 * g + 0.436 * b;
    const double v = 0.615 * r - 0.5149857346647646 * g - 0.10001426533523537 * b;
    return std::atan2(v, u);
}

std::uint32_t ColorConvert::nameToColor(std::string_view name) {
    static constexpr std::pair<std::string_view, std::uint32_t> KEYWORDS[] = {
        {"aqua", 0x00FFFF},   {"black", 0x000000}, {"blue", 0x0000FF},   {"fuchsia", 0xFF00FF},
        {"gray", 0x808080},   {"green", 0x008000}, {"lime", 0x00FF00},   {"maroon", 0x800000},
        {"navy", 0x000080},   {"olive", 0x808000}, {"purple", 0x800080}, {"red", 0xFF0000},
        {"silver", 0xC0C0C0}, {"teal", 0x008080},  {"white", 0xFFFFFF},  {"yellow", 0xFFFF00},
    };
    // Tried before the digits, because a word such as "blue" begins with one.
    for (const auto& [keyword, color] : KEYWORDS) {
        if (keyword == name) return color;
    }
    return hexadecimal(name);
}

}  // namespace zel::convert
