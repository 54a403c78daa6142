/*
 * Places an object by scaling, then rotating, then moving it, and keeps mask links consistent both
 * ways.
 */
#include "platform/drawing/DisplayObject.h"

#include <numbers>

namespace platform::drawing {

DisplayObject::~DisplayObject() {
    setMask(nullptr);
}

base::geom::Matrix DisplayObject::matrix() const {
    base::geom::Matrix matrix{scaleX, 0, 0, scaleY, 0, 0};
    if (rotation != 0) matrix.rotate(rotation * std::numbers::pi / 180);
    matrix.translate(x, y);
    return matrix;
}

void DisplayObject::setMask(std::shared_ptr<DisplayObject> mask) {
    if (mask == _mask || mask.get() == this) return;
    if (_mask) _mask->_masked = nullptr;
    // A mask serves one object at a time, so its former user lets go of it first.
    if (mask && mask->_masked) mask->_masked->setMask(nullptr);
    _mask = std::move(mask);
    if (_mask) _mask->_masked = this;
}

}  // namespace platform::drawing
