/*
 * Tints one object, then leaves the drawing of the whole to DisplaySource. The tint is set on the
 * shared object and stays there afterwards, so several sources can use one drawing as long as each
 * sets its own colour right before it renders.
 */
#include "zel/gpustage/texture/source/ColorDisplaySource.h"

#include "platform/drawing/DisplayObject.h"

namespace zel::gpustage::texture::source {

using platform::drawing::DisplayObject;

ColorDisplaySource::ColorDisplaySource(std::shared_ptr<DisplayObject> colorDisplay,
                                       const platform::drawing::ColorTransform& colorTransform,
                                       std::shared_ptr<DisplayObject> displayObject,
                                       const std::optional<base::geom::Rectangle>& displayBounds)
    : DisplaySource(std::move(displayObject), displayBounds),
      _colorDisplay(std::move(colorDisplay)),
      _displayTransform(colorTransform) {}

void ColorDisplaySource::render(platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding,
                                double scale, bool rotated) {
    // This removes the object's filters for good, not just for this drawing. Those given to
    // setFilters() sit on the outer object and remain, unless both are the same object.
    _colorDisplay->filters.clear();
    _colorDisplay->colorTransform = _displayTransform;
    DisplaySource::render(bitmap, clipBounds, padding, scale, rotated);
}

}  // namespace zel::gpustage::texture::source
