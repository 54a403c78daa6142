#include "zel/layout/UIQuad.h"

#include "zel/gpustage/s2d/Quad2d.h"

namespace zel::layout {

UIQuad::UIQuad(std::shared_ptr<gpustage::s2d::Quad2d> quad, std::string id)
    : UIObject(std::move(id)), _quad(std::move(quad)) {
    _display = _quad;
    measure();
}

void UIQuad::measure() {
    _calcWidth = _quad->getWidth() * _quad->getScaleX();
    _calcHeight = _quad->getHeight() * _quad->getScaleY();
    // Its top-left corner belongs where the layout puts the object.
    _offsetX = _quad->getPivotX() * _quad->getScaleX();
    _offsetY = _quad->getPivotY() * _quad->getScaleY();
}

void UIQuad::setScale(double scaleX, double scaleY) {
    _quad->setScale(scaleX, scaleY);
    measure();
    processSize();
}

void UIQuad::setFixedWidth(double width) {
    UIObject::setFixedWidth(width);
    _quad->setDimensions(width, _calcHeight);
}

void UIQuad::setFixedHeight(double height) {
    UIObject::setFixedHeight(height);
    _quad->setDimensions(_calcWidth, height);
}

void UIQuad::setFixedSize(double width, double height) {
    UIObject::setFixedSize(width, height);
    _quad->setDimensions(width, height);
}

void UIQuad::scaleToContainerPercentageWidth(double fraction, double containerWidth) {
    const double width = fraction * containerWidth;
    setFixedSize(width, width * _calcHeight / _calcWidth);
}

void UIQuad::scaleToHeight(double height) {
    setFixedSize(height * _calcWidth / _calcHeight, height);
}

}  // namespace zel::layout
