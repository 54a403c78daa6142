#include "zel/gpustage/s2d/StageText2d.h"

#include "platform/drawing/TextField.h"

namespace zel::gpustage::s2d {

StageText2d::StageText2d(std::shared_ptr<platform::drawing::TextField> field) : Native2d(field), _field(*field) {}

void StageText2d::setSize(double size) {
    _field.setDefaultFormat({.size = size});
    _field.applyFormat({.size = size});
}

void StageText2d::setRect(const base::geom::Rectangle& rect) {
    _field.setWidth(rect.width);
    _field.setHeight(rect.height);
}

}  // namespace zel::gpustage::s2d
