/*
 * Measures a text for the layout and aligns it within its room. In a group, a change of size is
 * stored and passed up, and the group calls back to place the text. A change of alignment leaves
 * the size alone, so it only moves the text.
 */
#include "zel/layout/core/TextLeaf.h"

#include <cmath>

#include "zel/layout/core/UIGroup.h"

namespace zel::layout::core {

namespace {

double startOf(unsigned align, double room) {
    switch (align) {
        case UIObject::CENTER:
            return room / 2;
        case UIObject::RIGHT:
        case UIObject::BOTTOM:
            return room;
        default:
            return 0;
    }
}

}  // namespace

void TextLeaf::setX(double x) {
    UIObject::setX(x);
    processPosition();
}

void TextLeaf::setY(double y) {
    UIObject::setY(y);
    processPosition();
}

void TextLeaf::setAlignH(unsigned align) {
    _textAlignH = align;
    processPosition();
}

void TextLeaf::setAlignV(unsigned align) {
    _textAlignV = align;
    processPosition();
}

void TextLeaf::processSize() {
    // The calculated size is not refreshed here. If it is still 0, a centred text 40 wide starts
    // at -20, half to each side of its position.
    if (!_parent) return processPosition();
    const base::geom::Point size = textSize();
    _calcWidth = std::isnan(_fixedWidth) ? size.x : _fixedWidth;
    _calcHeight = std::isnan(_fixedHeight) ? size.y : _fixedHeight;
    _parent->processSize();
}

base::geom::Point TextLeaf::textOffset(double width, double height) const {
    // In a room of 100, a text of 40 starts at 30 when centred and at 60 on the right.
    return {startOf(_textAlignH, _calcWidth - width), hasOwnHeight() ? startOf(_textAlignV, _calcHeight - height) : 0};
}

bool TextLeaf::hasOwnHeight() const {
    return !_parent || !std::isnan(_fixedHeight);
}

const char* TextLeaf::alignName(unsigned align) {
    switch (align) {
        case CENTER:
            return "center";
        case LEFT:
            return "left";
        case RIGHT:
            return "right";
        default:
            return nullptr;
    }
}

}  // namespace zel::layout::core
