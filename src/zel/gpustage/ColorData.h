/*
 * Keeps four channel factors as doubles, with 1 as the neutral value, and combines them by plain
 * multiplication.
 */
#pragma once
#include <cstdint>

namespace zel::gpustage {

// A colour multiplier, normally 0 to 1 and not clamped: 1.2 brightens.
struct ColorData {
    double r = 1;
    double g = 1;
    double b = 1;
    double a = 1;

    static ColorData fromRgb(std::uint32_t rgb, double alpha) {
        // 0xFF8000 gives r 1, g 128 / 255 or about 0.502, and b 0. Bits above the lowest 24 are
        // ignored.
        return {((rgb >> 16) & 255) / 255.0, ((rgb >> 8) & 255) / 255.0, (rgb & 255) / 255.0, alpha};
    }

    bool operator==(const ColorData&) const = default;
    // Without arguments this resets to opaque white.
    void set(double red = 1, double green = 1, double blue = 1, double alpha = 1) { *this = {red, green, blue, alpha}; }
    void setUint(std::uint32_t rgb, double alpha) { *this = fromRgb(rgb, alpha); }
    void copyFrom(const ColorData& color) { *this = color; }
    void multiply(const ColorData& other) { r *= other.r, g *= other.g, b *= other.b, a *= other.a; }
};

}  // namespace zel::gpustage
