/*
 * Stretches a display object to the size of the clip, whatever padding, scale or rotation the page
 * asks for. Width and height get factors of their own, so the proportions may change.
 */
#include "zel/gpustage/texture/source/FillDisplaySource.h"

#include "platform/drawing/Bitmap.h"
#include "platform/drawing/DisplayObject.h"

namespace zel::gpustage::texture::source {

using base::geom::Rectangle;

FillDisplaySource::FillDisplaySource(std::shared_ptr<platform::drawing::DisplayObject> displayObject,
                                     const std::optional<Rectangle>& displayBounds)
    : _displayObject(std::move(displayObject)), _bounds(displayBounds ? *displayBounds : _displayObject->bounds()) {}

void FillDisplaySource::setFilters(platform::drawing::FilterList filters) {
    _displayObject->filters = std::move(filters);
}

void FillDisplaySource::render(platform::drawing::Bitmap& bitmap, const Rectangle& clipBounds, int, double, bool) {
    // Bounds 50 wide in a clip 200 wide give a factor of 4. The bounds need a width and height
    // other than 0, as both are divisors.
    bitmap.draw(*_displayObject,
                {.matrix = {clipBounds.width / _bounds.width, 0, 0, clipBounds.height / _bounds.height, 0, 0},
                 .colorTransform = _colorTransform,
                 .clip = clipBounds});
}

}  // namespace zel::gpustage::texture::source
