/*
 * Lets the layout handle a textured quad as an object with a size. The quad's size, scale and
 * pivot are measured into the layout's own fields, and fixed sizes are passed back to the quad.
 * The two scaling methods keep the proportions and end in setFixedSize().
 */
#include "zel/layout/UIQuad.h"

#include "zel/gpustage/s2d/Quad2d.h"

namespace zel::layout {

UIQuad::UIQuad(std::shared_ptr<gpustage::s2d::Quad2d> quad, std::string id)
    : UIObject(std::move(id)), _quad(std::move(quad)) {
    _display = _quad;
    measure();
}

// A quad 100 wide with its pivot at 50 and a scale of 0.5 gives a width of 50 and an offset of 25.
void UIQuad::measure() {
    _calcWidth = _quad->getWidth() * _quad->getScaleX();
    _calcHeight = _quad->getHeight() * _quad->getScaleY();
    // Its top-left corner belongs where the layout puts the object.
    _offsetX = _quad->getPivotX() * _quad->getScaleX();
    _offsetY = _quad->getPivotY() * _quad->getScaleY();
}

void UIQuad::setScale(double scaleX, double scaleY) {
    _quad->setScale(scaleX, scaleY);
    // Must come before processSize(), which would otherwise work with the old size.
    measure();
    processSize();
}

void UIQuad::setFixedWidth(double width) {
    UIObject::setFixedWidth(width);
    // The quad takes both dimensions at once, so the present height is handed back unchanged.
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

// Its size, or the quad's own once it was scaled to nothing.
std::optional<base::geom::Point> UIQuad::proportions() const {
    // Both sides must differ from zero, because the callers divide by one of them.
    if (_calcWidth != 0 && _calcHeight != 0) return base::geom::Point{_calcWidth, _calcHeight};
    if (_quad->getWidth() == 0 || _quad->getHeight() == 0) return std::nullopt;
    return base::geom::Point{_quad->getWidth(), _quad->getHeight()};
}

void UIQuad::scaleToContainerPercentageWidth(double fraction, double containerWidth) {
    const auto shape = proportions();
    const double width = fraction * containerWidth;
    // A shape of 200 by 100 at half of a container 300 wide becomes 150 by 75. Without proportions
    // the height stays.
    setFixedSize(width, shape ? width * shape->y / shape->x : _calcHeight);
}

void UIQuad::scaleToHeight(double height) {
    const auto shape = proportions();
    setFixedSize(shape ? height * shape->x / shape->y : _calcWidth, height);
}

}  // namespace zel::layout
