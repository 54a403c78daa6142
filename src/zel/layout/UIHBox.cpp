/*
 * Adds up the children's widths and gaps, then goes through the same list to place them from left
 * to right. The sum has to be current before placing, as the alignment uses it.
 */
#include "zel/layout/UIHBox.h"

#include <cmath>

#include "zel/layout/UISpacer.h"

namespace zel::layout {

void UIHBox::setGap(double gap) {
    _gap = gap;
    processSize();
}

std::shared_ptr<UISpacer> UIHBox::addSpacer(double width) {
    const auto spacer = base::create<UISpacer>(width, 0);
    addChild(spacer);
    return spacer;
}

void UIHBox::updateWidth() {
    _calcChildrenWidth = 0;
    for (const auto& child : _childList) _calcChildrenWidth += child->getWidth() + _gap;
    // The last child has no gap after it: 30 and 50 with a gap of 10 make 90.
    if (!_childList.empty()) _calcChildrenWidth -= _gap;
    _calcWidth = std::isnan(_fixedWidth) ? _calcChildrenWidth + _paddingL + _paddingR : _fixedWidth;
}

void UIHBox::processChildrenX() {
    double next = _paddingL + startOf(_alignH, 0, getInnerWidth(), _calcChildrenWidth);
    for (const auto& child : _childList) {
        child->setInternalX(next);
        next += child->getWidth() + _gap;
    }
}

}  // namespace zel::layout
