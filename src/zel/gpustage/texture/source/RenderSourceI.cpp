#include "zel/gpustage/texture/source/RenderSourceI.h"

namespace zel::gpustage::texture::source {

void RenderSourceI::render(platform::drawing::Bitmap&, const base::geom::Rectangle&, int, double, bool) {}

base::geom::Matrix RenderSourceI::placement(const base::geom::Rectangle& clipBounds, int padding, double scale,
                                            bool rotated) const {
    const double left = clipBounds.x + padding;
    const double top = clipBounds.y + padding;
    if (rotated) {
        return {0, scale, scale, 0, left + getPivotY() * scale, top + getPivotX() * scale};
    }
    return {scale, 0, 0, scale, left + getPivotX() * scale, top + getPivotY() * scale};
}

}  // namespace zel::gpustage::texture::source
