/*
 * Fills the clip it is given with one colour, whatever the padding, scale or rotation.
 */
#include "zel/gpustage/texture/source/ColorSource.h"

#include "base/Number.h"
#include "platform/drawing/Bitmap.h"

namespace zel::gpustage::texture::source {

// The top byte of `color` is replaced by `alpha`: 0xFF0000 with alpha 1 gives 0xFFFF0000. Alpha
// belongs between 0 and 1, as the mask wraps larger values instead of limiting them.
ColorSource::ColorSource(std::uint32_t color, double alpha, double width, double height)
    : _color((color & 0xFFFFFF) | (base::number::toUint32(alpha * 255) & 0xFF) << 24), _width(width), _height(height) {}

void ColorSource::render(platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int, double,
                         bool) {
    bitmap.fillRect(clipBounds, _color);
}

}  // namespace zel::gpustage::texture::source
