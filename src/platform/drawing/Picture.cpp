/*
 * Paints a picture by handing its bitmap and smoothing to drawPixels.
 */
#include "platform/drawing/Picture.h"

#include "platform/drawing/Rasteriser.h"

namespace platform::drawing {

void Picture::paint(_cairo* context) {
    drawPixels(*_bitmap, _smoothing, context);
}

}  // namespace platform::drawing
