/*
 * Stretches the quad over its group's full size; the negative offsets cancel the padding that
 * children are placed behind.
 */
#include "zel/layout/UISolidFill.h"

#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/layout/core/UIGroup.h"

namespace zel::layout {

void UISolidFill::processParentSize() {
    _quad->setDimensions(_parent->getWidth(), _parent->getHeight());
    _offsetX = -_parent->getLeftPadding();
    _offsetY = -_parent->getTopPadding();
}

}  // namespace zel::layout
