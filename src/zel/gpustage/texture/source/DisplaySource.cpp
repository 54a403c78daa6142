/*
 * Draws a platform display object into a texture page. Its bounds are fixed in the constructor,
 * either as given or as measured with the filters it has at that moment. Later changes to the
 * object, its filters or the colour transform appear at the next render(), but the size and pivot
 * stay.
 */
#include "zel/gpustage/texture/source/DisplaySource.h"

#include "base/ClassName.h"
#include "platform/drawing/DisplayObject.h"
#include "zel/helper/BitmapHelper.h"
#include "zel/helper/VecClipHelper.h"

namespace zel::gpustage::texture::source {

using base::geom::Rectangle;
using platform::drawing::DisplayObject;

DisplaySource::DisplaySource(std::shared_ptr<DisplayObject> displayObject,
                             const std::optional<Rectangle>& displayBounds)
    : _displayObject(std::move(displayObject)),
      _bounds(displayBounds
                  ? *displayBounds
                  : helper::BitmapHelper::calcFilterBounds(_displayObject->filters, _displayObject->bounds())) {
    // The bounds are already measured here, since the initialiser list runs before the body.
    helper::VecClipHelper::deepKill(*_displayObject);
}

base::Value DisplaySource::getDebugInfo() const {
    base::Value info = RenderSourceI::getDebugInfo();
    info.set("display", base::className(*_displayObject));
    info.set("dynamic", _dynamic);
    return info;
}

DisplaySource& DisplaySource::setDynamic() {
    _dynamic = true;
    return *this;
}

void DisplaySource::setFilters(platform::drawing::FilterList filters) {
    // The filters go onto the shared object, so every other holder of it sees them too. Filters
    // that reach farther than those measured get no extra room.
    _displayObject->filters = std::move(filters);
}

void DisplaySource::render(platform::drawing::Bitmap& bitmap, const Rectangle& clipBounds, int padding, double scale,
                           bool rotated) {
    drawDisplay(*_displayObject, _colorTransform, bitmap, clipBounds, padding, scale, rotated);
}

}  // namespace zel::gpustage::texture::source
