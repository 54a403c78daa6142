/*
 * Keeps the measures of a stroke and turns them into a single textured quad inside the box.
 * Setters store their value and call draw(), which builds everything again from the stored values.
 */
#include "zel/layout/UILine.h"

#include "platform/drawing/Shape.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/helper/GpuHelper.h"
#include "zel/layout/UIQuad.h"

namespace zel::layout {

UILine::UILine(std::shared_ptr<gpustage::texture::TextureGroup> textureGroup, std::string id)
    : UIBox(nullptr, std::move(id)), _textureGroup(std::move(textureGroup)) {}

void UILine::setColor(std::uint32_t color) {
    _color = color;
    draw();
}

void UILine::setLength(double length) {
    _length = length;
    draw();
}

void UILine::setAngle(double degrees) {
    _angle = degrees;
    draw();
}

void UILine::setThickness(double thickness) {
    _thickness = thickness;
    draw();
}

void UILine::draw() {
    // Otherwise each change would leave the former stroke underneath.
    removeChildren();
    setFixedSize(1, 1);
    rotation(_angle);
    const auto stroke = base::create<platform::drawing::Shape>();
    stroke->fill(_color);
    // Drawn level; the slant comes from the rotation of the box, so the angle is not part of the
    // texture.
    stroke->drawLine({0, 0}, {_length, 0}, _thickness);
    const auto line = base::create<UIQuad>(helper::GpuHelper::quad2dFromDisplay(stroke, *_textureGroup));
    line->setFixedWidth(_length);
    addChild(line);
}

}  // namespace zel::layout
