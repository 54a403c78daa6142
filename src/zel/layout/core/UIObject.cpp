/*
 * Stores the size, place and attachment of one object and applies them to its display node. Layout
 * setters write their value first and then call processSize, which climbs to the group; the group
 * later sets the place and calls processPosition to move the node. Changes of look, such as alpha
 * or rotation, go straight to the display and start no layout.
 */
#include "zel/layout/core/UIObject.h"

#include <cmath>
#include <numbers>

#include "zel/gpustage/s2d/Container2d.h"
#include "zel/layout/core/UIGroup.h"

namespace zel::layout::core {

void UIObject::setFixedWidth(double width) {
    // The calculated width is written too, because processSize in this class only informs the
    // group and works out no size.
    _fixedWidth = _calcWidth = width;
    processSize();
}

void UIObject::setFixedHeight(double height) {
    _fixedHeight = _calcHeight = height;
    processSize();
}

void UIObject::setFixedSize(double width, double height) {
    _fixedWidth = _calcWidth = width;
    _fixedHeight = _calcHeight = height;
    processSize();
}

void UIObject::setIgnoreSize(bool width, bool height) {
    _ignoreWidth = width;
    _ignoreHeight = height;
    processSize();
}

void UIObject::setOffset(double x, double y) {
    _offsetX = x;
    _offsetY = y;
    processSize();
}

void UIObject::attachH(unsigned code, double offset) {
    _attachH = code;
    // A NaN offset would spread into every place calculated from it, so it counts as 0.
    _attachOffsetH = std::isnan(offset) ? 0 : offset;
    processSize();
}

void UIObject::attachV(unsigned code, double offset) {
    _attachV = code;
    _attachOffsetV = std::isnan(offset) ? 0 : offset;
    processSize();
}

void UIObject::setScale(double scaleX, double scaleY) {
    if (_display) _display->setScale(scaleX, scaleY);
}

void UIObject::setVisible(bool visible) {
    if (_display) _display->setVisible(visible);
}

bool UIObject::getVisible() const {
    // This asks the display, so it is false without one, even when visible() still returns true.
    return _display && _display->getVisible();
}

void UIObject::visible(bool value) {
    _visible = value;
    setVisible(value);
}

void UIObject::alpha(double value) {
    _alpha = value;
    if (_display) _display->setAlpha(value);
}

void UIObject::rotation(double degrees) {
    _rotation = degrees;
    // The display takes radians: 90 degrees become about 1.57.
    if (_display) _display->setAngle(degrees * std::numbers::pi / 180);
}

void UIObject::scaleX(double value) {
    _scaleX = value;
    if (_display) _display->setScaleX(value);
}

void UIObject::scaleY(double value) {
    _scaleY = value;
    if (_display) _display->setScaleY(value);
}

base::geom::Point UIObject::getGlobalPosition() const {
    const base::geom::Point origin = _parent ? _parent->getContainerPosition() : base::geom::Point{};
    return {origin.x + _calcX, origin.y + _calcY};
}

base::geom::Rectangle UIObject::getGlobalBounds() const {
    const base::geom::Point position = getGlobalPosition();
    return {position.x, position.y, _calcWidth, _calcHeight};
}

gpustage::s2d::Container2d* UIObject::getContainer() const {
    return _parent ? _parent->getContainer() : nullptr;
}

void UIObject::remove() {
    if (_parent) _parent->removeChild(*this);
}

void UIObject::addDisplay(gpustage::s2d::Container2d& container, int index) {
    // A display already in this container keeps its place in the drawing order, and signalAdded
    // stays silent.
    if (!_display || _display->getParent() == &container) return;
    // The link is weak, so the display does not keep its layout object alive.
    _display->layoutObject = weak_from_this();
    container.addChild(_display, index);
    if (_listensForAdded) signalAdded.dispatch(*_display);
}

void UIObject::removeDisplay() {
    if (_display) _display->removeSelf();
}

void UIObject::processSize() {
    // Without a group nothing happens here, and the node stays where it is.
    if (_parent) _parent->processSize();
}

void UIObject::processPosition() {
    // The offset is added only to the node, so getX, getY and the neighbours do not notice it.
    if (_display) _display->setPosition(_calcX + _offsetX, _calcY + _offsetY);
}

}  // namespace zel::layout::core
