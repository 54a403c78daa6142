#include "zel/gpustage/texture/CoreTexture.h"

namespace zel::gpustage::texture {

CoreTexture::CoreTexture(std::shared_ptr<source::TextureSourceI> source, int width, int height, int format)
    : _source(std::move(source)), _width(width), _height(height), _format(format) {}

void CoreTexture::place(const base::geom::Rectangle& uvBounds, bool transposed, double scale) {
    const auto x = static_cast<float>(uvBounds.x);
    const auto y = static_cast<float>(uvBounds.y);
    const auto width = static_cast<float>(uvBounds.width);
    const auto height = static_cast<float>(uvBounds.height);
    _uv = transposed ? UvMap{x, y, 0, width, height, 0} : UvMap{x, y, width, 0, 0, height};
    _scale = scale;
}

void CoreTexture::transformMask(base::geom::Matrix4& matrix) const {
    const double unitsX = _width / _scale;
    const double unitsY = _height / _scale;
    base::geom::Matrix4 toUnits;
    const auto set = [&](std::size_t entry, double value) { toUnits.m[entry] = static_cast<float>(value); };
    if (_uv.xByV != 0) {
        set(0, 0), set(5, 0);
        set(4, unitsX / static_cast<double>(_uv.yByU));
        set(1, unitsY / static_cast<double>(_uv.xByV));
    } else {
        set(0, unitsX / static_cast<double>(_uv.xByU));
        set(5, unitsY / static_cast<double>(_uv.yByV));
    }
    matrix.prepend(toUnits);
    matrix.prependTranslation(static_cast<double>(-_uv.x), static_cast<double>(-_uv.y));
}

}  // namespace zel::gpustage::texture
