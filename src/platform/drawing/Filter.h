#pragma once
#include <array>
#include <cstdint>
#include <string>
#include <variant>
#include <vector>

#include "base/geom/Rectangle.h"

// The bitmap filters: plain values, put on a display object as a list and applied in order. Lengths are pixels of the
// bitmap that is drawn into, whatever the scale; a blur is the width of its box, `quality` the number of its passes.
namespace platform::drawing {

class Bitmap;

struct BlurFilter {
    double blurX = 4;
    double blurY = 4;
    int quality = 1;

    bool operator==(const BlurFilter&) const = default;
};

struct GlowFilter {
    std::uint32_t color = 0xFF0000;
    double alpha = 1;
    double blurX = 6;
    double blurY = 6;
    double strength = 2;
    int quality = 1;
    bool inner = false;
    bool knockout = false;

    bool operator==(const GlowFilter&) const = default;
};

struct DropShadowFilter {
    double distance = 4;
    double angle = 45;  // degrees, clockwise from the right
    std::uint32_t color = 0;
    double alpha = 1;
    double blurX = 4;
    double blurY = 4;
    double strength = 1;
    int quality = 1;
    bool inner = false;
    bool knockout = false;
    bool hideObject = false;

    bool operator==(const DropShadowFilter&) const = default;
};

struct BevelFilter {
    double distance = 4;
    double angle = 45;
    std::uint32_t highlightColor = 0xFFFFFF;
    double highlightAlpha = 1;
    std::uint32_t shadowColor = 0;
    double shadowAlpha = 1;
    double blurX = 4;
    double blurY = 4;
    double strength = 1;
    int quality = 1;
    std::string type = "inner";  // "inner", "outer" or "full"
    bool knockout = false;

    bool operator==(const BevelFilter&) const = default;
};

// A run of colours, each with its alpha and its place from 0 to 255, laid over the blurred shape.
struct GradientGlowFilter {
    double distance = 4;
    double angle = 45;
    std::vector<std::uint32_t> colors;
    std::vector<double> alphas;
    std::vector<int> ratios;
    double blurX = 4;
    double blurY = 4;
    double strength = 1;
    int quality = 1;
    std::string type = "inner";
    bool knockout = false;

    bool operator==(const GradientGlowFilter&) const = default;
};

struct GradientBevelFilter : GradientGlowFilter {
    bool operator==(const GradientBevelFilter&) const = default;
};

// Four rows of five: red, green, blue, alpha and an offset, for each component of the result.
struct ColorMatrixFilter {
    std::array<double, 20> matrix{1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0};

    bool operator==(const ColorMatrixFilter&) const = default;
};

using Filter = std::variant<BlurFilter, GlowFilter, DropShadowFilter, BevelFilter, GradientGlowFilter,
                            GradientBevelFilter, ColorMatrixFilter>;
using FilterList = std::vector<Filter>;

// Changes the image in place; beyond its edges it is transparent.
void applyFilter(const Filter& filter, Bitmap& image);

// The area that may be covered once the filter was applied to what covers `area`.
base::geom::Rectangle reachOf(const Filter& filter, const base::geom::Rectangle& area);

}  // namespace platform::drawing
