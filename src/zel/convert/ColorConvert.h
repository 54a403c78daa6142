#pragma once
#include <cstdint>
#include <string_view>

#include "platform/drawing/ColorTransform.h"
#include "platform/drawing/Filter.h"

namespace zel::convert {

// Colours are 0xRRGGBB.
class ColorConvert {
public:
    struct Channels {  // each 0 to 1
        double r = 0;
        double g = 0;
        double b = 0;
    };

    // Moves every colour towards `color`, by an amount of 0 to 1.
    static platform::drawing::ColorTransform createTintTransform(std::uint32_t color, double amount = 1);
    static std::uint32_t tintColor(std::uint32_t color, std::uint32_t tintColor, double amount = 1);

    static platform::drawing::ColorMatrixFilter createDesaturateFilter();

    static Channels getColorValues(std::string_view color);  // of hexadecimal digits, without a leading #
    static double getHue(std::uint32_t rgb);                 // an angle, from -pi to pi

    // A basic colour keyword in lower case, or hexadecimal digits; anything else is black.
    static std::uint32_t nameToColor(std::string_view name);
};

}  // namespace zel::convert
