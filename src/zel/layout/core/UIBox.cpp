/*
 * Works out a box's size from its children and places them on each axis. A change runs upward
 * first: the box sizes itself, lets its children adapt to that size and passes the call to its
 * group. The topmost box turns the run around by calling processPosition, which goes down through
 * the tree.
 */
#include "zel/layout/core/UIBox.h"

#include <cmath>

namespace zel::layout::core {

// The offset moves inward from the edge. With a room of 100, a size of 20 and an offset of 5, LEFT
// gives 5, RIGHT 75 and the centre 45.
double UIBox::startOf(unsigned align, double offset, double room, double size) {
    switch (align) {
        case LEFT:
        case TOP:
            return offset;
        case RIGHT:
        case BOTTOM:
            return room - offset - size;
        default:
            return (room - size) / 2 + offset;
    }
}

void UIBox::setFillMode(bool fillWidth, bool fillHeight) {
    _fillWidth = fillWidth;
    _fillHeight = fillHeight;
    processSize();
}

void UIBox::bringToTop(UIObject& object) {
    // addDisplay returns early for a display that is already in the container, so it has to leave
    // first.
    object.removeDisplay();
    object.addDisplay(*getContainer(), getChildCount());
}

void UIBox::processSize() {
    // While this flag is set, processPosition skips the children, so they would keep their old
    // places.
    _containerValid = false;
    updateWidth();
    updateHeight();
    tellChildrenSize();
    if (_parent) {
        _parent->processSize();
    } else {
        processPosition();
    }
}

void UIBox::processParentSize() {
    if (!_parent || !(_fillWidth || _fillHeight)) return;
    _containerValid = false;
    // This replaces the width that updateWidth took from the children, so it must come after the
    // group knows its own size.
    if (_fillWidth) _calcWidth = _parent->getInnerWidth();
    if (_fillHeight) _calcHeight = _parent->getInnerHeight();
    tellChildrenSize();
}

void UIBox::tellChildrenSize() {
    for (const auto& child : _childList) child->processParentSize();
}

void UIBox::updateWidth() {
    _calcWidth = _fixedWidth;
    // NaN means that no width was fixed. A fixed width includes the padding.
    if (!std::isnan(_fixedWidth)) return;
    double widest = 0;
    for (const auto& child : _childList) {
        if (child->ignoresWidth()) continue;
        // A child 50 wide, attached 10 from the left, needs 60. Offsets from other attachments do
        // not widen the box.
        const double push = child->attachH() == LEFT ? child->attachOffsetH() : 0;
        widest = std::max(widest, child->getExpandWidth() + push);
    }
    _calcWidth = widest + _paddingL + _paddingR;
}

void UIBox::updateHeight() {
    _calcHeight = _fixedHeight;
    if (!std::isnan(_fixedHeight)) return;
    double highest = 0;
    for (const auto& child : _childList) {
        if (child->ignoresHeight()) continue;
        const double push = child->attachV() == TOP ? child->attachOffsetV() : 0;
        highest = std::max(highest, child->getExpandHeight() + push);
    }
    _calcHeight = highest + _paddingT + _paddingB;
}

void UIBox::processChildrenPosition() {
    processChildrenX();
    processChildrenY();
}

void UIBox::processChildrenX() {
    const double room = getInnerWidth();
    for (const auto& child : _childList) {
        const double start = child->attachH()
                                 ? startOf(child->attachH(), child->attachOffsetH(), room, child->getWidth())
                                 : startOf(_alignH, 0, room, child->getWidth());
        child->setInternalX(_paddingL + start);
    }
}

void UIBox::processChildrenY() {
    const double room = getInnerHeight();
    for (const auto& child : _childList) {
        const double start = child->attachV()
                                 ? startOf(child->attachV(), child->attachOffsetV(), room, child->getHeight())
                                 : startOf(_alignV, 0, room, child->getHeight());
        child->setInternalY(_paddingT + start);
    }
}

}  // namespace zel::layout::core
