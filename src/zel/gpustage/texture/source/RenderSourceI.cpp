/*
 * Places a display object on a texture page and draws it there. The first drawDisplay turns clip,
 * padding, scale and rotation into a matrix through placement and hands it to the second, which
 * does the drawing. A source with a transform of its own, such as TextSource, calls the second
 * directly.
 */
#include "zel/gpustage/texture/source/RenderSourceI.h"

#include "platform/drawing/Bitmap.h"
#include "platform/drawing/DisplayObject.h"
#include "zel/helper/FilterHelper.h"

namespace zel::gpustage::texture::source {

void RenderSourceI::render(platform::drawing::Bitmap&, const base::geom::Rectangle&, int, double, bool) {}

void RenderSourceI::drawDisplay(platform::drawing::DisplayObject& display,
                                const std::optional<platform::drawing::ColorTransform>& colorTransform,
                                platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding,
                                double scale, bool rotated) const {
    drawDisplay(display, colorTransform, bitmap, clipBounds, placement(clipBounds, padding, scale, rotated), scale);
}

void RenderSourceI::drawDisplay(platform::drawing::DisplayObject& display,
                                const std::optional<platform::drawing::ColorTransform>& colorTransform,
                                platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds,
                                const base::geom::Matrix& matrix, double scale) {
    // The filters are changed on the display object itself, so they have to be put back right
    // after the draw, or the next one would scale them again.
    const helper::FilterHelper::RestoreData filters = helper::FilterHelper::scaleFilters(display, scale);
    bitmap.draw(display, {.matrix = matrix, .colorTransform = colorTransform, .clip = clipBounds});
    helper::FilterHelper::restoreFilters(filters);
}

base::geom::Matrix RenderSourceI::placement(const base::geom::Rectangle& clipBounds, int padding, double scale,
                                            bool rotated) const {
    const double left = clipBounds.x + padding;
    const double top = clipBounds.y + padding;
    // With the clip at (10, 20), padding 1, scale 2 and pivot (3, 4), the origin lands at (17,
    // 29); rotated, the axes swap and it lands at (19, 27).
    if (rotated) {
        return {0, scale, scale, 0, left + getPivotY() * scale, top + getPivotX() * scale};
    }
    return {scale, 0, 0, scale, left + getPivotX() * scale, top + getPivotY() * scale};
}

}  // namespace zel::gpustage::texture::source
