/*
 * Recolours a bitmap in place by taking each pixel apart, multiplying and offsetting its
 * components, and packing it again.
 */
#include "platform/drawing/ColorTransform.h"

#include "platform/drawing/Bitmap.h"
#include "platform/drawing/Pixel.h"

namespace platform::drawing {

void ColorTransform::apply(Bitmap& image) const {
    if (*this == ColorTransform{}) return;
    for (std::uint32_t& pixel : image) {
        // Without this skip, an alphaOffset above 0 would make empty pixels visible.
        if (pixel == 0) continue;
        const pixel::Components c = pixel::components(pixel);
        pixel = pixel::fromComponents({c.red * redMultiplier + redOffset, c.green * greenMultiplier + greenOffset,
                                       c.blue * blueMultiplier + blueOffset, c.alpha * alphaMultiplier + alphaOffset});
    }
}

}  // namespace platform::drawing
