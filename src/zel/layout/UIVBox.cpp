/*
 * Stacks children from top to bottom with a gap between neighbours. The height pass stores the
 * length of the whole stack, and the later placing pass needs that sum to align the stack as one
 * block.
 */
#include "zel/layout/UIVBox.h"

#include <cmath>

#include "zel/layout/UISpacer.h"

namespace zel::layout {

void UIVBox::setGap(double gap) {
    _gap = gap;
    processSize();
}

std::shared_ptr<UISpacer> UIVBox::addSpacer(double height) {
    const auto spacer = base::create<UISpacer>(0, height);
    addChild(spacer);
    return spacer;
}

void UIVBox::updateHeight() {
    _calcChildrenHeight = 0;
    for (const auto& child : _childList) _calcChildrenHeight += child->getHeight() + _gap;
    // Heights 10 and 20 with a gap of 5 sum to 40; without the trailing gap, 35.
    if (!_childList.empty()) _calcChildrenHeight -= _gap;
    _calcHeight = std::isnan(_fixedHeight) ? _calcChildrenHeight + _paddingT + _paddingB : _fixedHeight;
}

void UIVBox::processChildrenY() {
    double next = _paddingT + startOf(_alignV, 0, getInnerHeight(), _calcChildrenHeight);
    for (const auto& child : _childList) {
        child->setInternalY(next);
        next += child->getHeight() + _gap;
    }
}

}  // namespace zel::layout
