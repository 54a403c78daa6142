/*
 * Gives its quad the parent's inner size in processParentSize(), which needs a parent, and
 * attaches it to the left and top.
 */
#include "zel/layout/UIDisplayFill.h"

#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/layout/core/UIGroup.h"

namespace zel::layout {

UIDisplayFill::UIDisplayFill(std::shared_ptr<gpustage::s2d::Quad2d> quad, std::string id)
    : UIQuad(std::move(quad), std::move(id)) {
    attachLeft();
    attachTop();
}

void UIDisplayFill::processParentSize() {
    _quad->setDimensions(_parent->getInnerWidth(), _parent->getInnerHeight());
}

}  // namespace zel::layout
