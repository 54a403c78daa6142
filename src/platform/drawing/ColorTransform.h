#pragma once

namespace platform::drawing {

class Bitmap;

// Each component times its multiplier, plus its offset (0 to 255), of colours that are not premultiplied.
struct ColorTransform {
    double redMultiplier = 1;
    double greenMultiplier = 1;
    double blueMultiplier = 1;
    double alphaMultiplier = 1;
    double redOffset = 0;
    double greenOffset = 0;
    double blueOffset = 0;
    double alphaOffset = 0;

    bool operator==(const ColorTransform&) const = default;
    void apply(Bitmap& image) const;  // what is fully transparent stays so
};

}  // namespace platform::drawing
