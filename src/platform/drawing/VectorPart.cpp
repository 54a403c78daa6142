/*
 * Measures the element on the first call and keeps the result.
 */
#include "platform/drawing/VectorPart.h"

namespace platform::drawing {

base::geom::Rectangle VectorPart::bounds() const {
    if (!_bounds) _bounds = _document->boundsOf(_node);
    return *_bounds;
}

}  // namespace platform::drawing
