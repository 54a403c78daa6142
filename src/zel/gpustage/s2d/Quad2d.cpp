#include "zel/gpustage/s2d/Quad2d.h"

#include "zel/gpustage/HitTestProcess.h"
#include "zel/gpustage/RenderProcess.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"

namespace zel::gpustage::s2d {

Quad2d::Quad2d(double width, double height, std::shared_ptr<texture::CoreTexture> texture)
    : _texture(std::move(texture)), _width(width), _height(height) {}

void Quad2d::setUp() {
    updateVertices();
}

void Quad2d::updateVertices() {
    const base::geom::Rectangle shown = _subRect.value_or(base::geom::Rectangle{0, 0, _width, _height});
    setSubRect2(shown.x, shown.y, shown.width, shown.height);
}

void Quad2d::setBaseDimensions(double width, double height) {
    _width = width;
    _height = height;
    updateVertices();
}

void Quad2d::setDimensions(double width, double height) {
    setScale(width / _width, height / _height);
}

void Quad2d::scaleQuad2dToSize(double maxWidth, double maxHeight) {
    const double unit = _texture->getSource()->getScale();
    const double scale = std::min(maxWidth / (_texture->getWidth() / unit), maxHeight / (_texture->getHeight() / unit));
    setScale(scale, scale);
}

void Quad2d::setSubRect2(double x, double y, double width, double height) {
    const auto corner = [&](double px, double py) {
        return Vertex{{static_cast<float>(px), static_cast<float>(py), 0},
                      static_cast<float>(_width != 0 ? px / _width : 0),
                      static_cast<float>(_height != 0 ? py / _height : 0)};
    };
    _vertices = {corner(x, y), corner(x, y + height), corner(x + width, y), corner(x + width, y + height)};
}

void Quad2d::setSubRect(const std::optional<base::geom::Rectangle>& rect) {
    _subRect = rect;
    updateVertices();
}

void Quad2d::render(RenderProcess& process) {
    if (!_visible || !_texture || _preventRender) return;
    process.setBlending(_blending);
    draw(process);
}

void Quad2d::draw(RenderProcess& process) {
    process.setTexture(_texture);
    process.pushTransform(getTransform());
    if (_color) process.pushColor(*_color);
    RenderBatch& batch = process.getQuadBatch(static_cast<int>(_vertices.size() / 4));
    for (const Vertex& vertex : _vertices) batch.addVertex(vertex.position, vertex.u, vertex.v);
    if (_color) process.popColor();
    process.popTransform();
}

bool Quad2d::hitTest(HitTestProcess& process, bool) {
    if (!_visible) return false;
    process.pushTransform(getTransform());
    const base::geom::Point local = process.getLocalPosition();
    process.popTransform();
    if (!base::geom::Rectangle{0, 0, _width, _height}.inflated(_touchBorderX, _touchBorderY).contains(local)) {
        return false;
    }
    process.addHitData({base::sharedFrom<CoreDisplay>(this), local});
    return true;
}

}  // namespace zel::gpustage::s2d
