/*
 * Shrinks the area by the padding and passes on a padding of 0, so that ColorSource gets the inner
 * part only.
 */
#include "zel/gpustage/texture/source/SolidMaskSource.h"

namespace zel::gpustage::texture::source {

void SolidMaskSource::render(platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding,
                             double scale, bool rotated) {
    ColorSource::render(bitmap, clipBounds.inflated(-padding, -padding), 0, scale, rotated);
}

}  // namespace zel::gpustage::texture::source
