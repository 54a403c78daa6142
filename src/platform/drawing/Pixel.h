#pragma once
#include <algorithm>
#include <cstdint>

// One pixel as 0xAARRGGBB.
namespace platform::drawing::pixel {

constexpr std::uint32_t alpha(std::uint32_t pixel) {
    return pixel >> 24;
}

// Every component times `factor` (0 to 255) / 255, rounded.
constexpr std::uint32_t scale(std::uint32_t pixel, std::uint32_t factor) {
    std::uint32_t even = (pixel & 0x00FF00FF) * factor + 0x00800080;
    std::uint32_t odd = ((pixel >> 8) & 0x00FF00FF) * factor + 0x00800080;
    even = ((even + ((even >> 8) & 0x00FF00FF)) >> 8) & 0x00FF00FF;
    odd = (odd + ((odd >> 8) & 0x00FF00FF)) & 0xFF00FF00;
    return even | odd;
}

constexpr std::uint32_t premultiply(std::uint32_t pixel) {
    return scale(pixel | 0xFF000000, alpha(pixel));
}

// Both premultiplied.
constexpr std::uint32_t over(std::uint32_t upper, std::uint32_t lower) {
    return upper + scale(lower, 255 - alpha(upper));
}

// Red, green, blue and alpha, 0 to 255, not premultiplied.
struct Components {
    double red = 0;
    double green = 0;
    double blue = 0;
    double alpha = 0;
};

inline Components components(std::uint32_t premultiplied) {
    const std::uint32_t a = alpha(premultiplied);
    if (a == 0) return {};
    const double factor = 255.0 / a;
    return {(premultiplied >> 16 & 0xFF) * factor, (premultiplied >> 8 & 0xFF) * factor,
            (premultiplied & 0xFF) * factor, double(a)};
}

// Premultiplied again; what lies outside of 0 to 255 is cut, and what is no number is 0.
inline std::uint32_t fromComponents(const Components& c) {
    const auto whole = [](double value) {
        return value > 0 ? static_cast<std::uint32_t>(std::min(value, 255.0) + 0.5) : 0;
    };
    return premultiply(whole(c.alpha) << 24 | whole(c.red) << 16 | whole(c.green) << 8 | whole(c.blue));
}

}  // namespace platform::drawing::pixel
