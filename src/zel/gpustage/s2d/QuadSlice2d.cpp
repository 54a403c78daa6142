#include "zel/gpustage/s2d/QuadSlice2d.h"

#include <array>
#include <cmath>

namespace zel::gpustage::s2d {

QuadSlice2d::QuadSlice2d(double width, double height, double sliceL, double sliceT, double sliceR, double sliceB,
                         std::shared_ptr<texture::CoreTexture> texture)
    : Quad2d(width, height, std::move(texture)), _sliceL(sliceL), _sliceT(sliceT), _sliceR(sliceR), _sliceB(sliceB) {
    _vertices.resize(9 * 4);
}

void QuadSlice2d::setScale(double x, double y) {
    Quad2d::setScale(x, y);
    updatePositionList();
}

void QuadSlice2d::updateUVList() {
    const double unitU = _width != 0 ? 1 / _width : 0;
    const double unitV = _height != 0 ? 1 / _height : 0;
    const std::array<double, 4> u{0, _sliceL * unitU, 1 - _sliceR * unitU, 1};
    const std::array<double, 4> v{0, _sliceT * unitV, 1 - _sliceB * unitV, 1};
    for (std::size_t piece = 0; piece < 9; ++piece) {
        const std::size_t column = piece / 3;
        const std::size_t row = piece % 3;
        setPieceUV(piece, u[column], v[row], u[column + 1], v[row + 1]);
    }
}

void QuadSlice2d::updatePositionList() {
    // Mirrored or scaled to nothing, the borders still have a size.
    constexpr double LEAST = 0.00000001;
    const double scaleX = std::max(std::abs(getScaleX()), LEAST);
    const double scaleY = std::max(std::abs(getScaleY()), LEAST);
    // Where opposite borders would overlap, all four shrink until these meet.
    double fit = 1;
    if (_sliceL + _sliceR > _width * scaleX) fit = _width * scaleX / (_sliceL + _sliceR);
    if (_sliceT + _sliceB > _height * scaleY) fit = std::min(fit, _height * scaleY / (_sliceT + _sliceB));
    const std::array<double, 4> x{0, _sliceL / scaleX * fit, _width - _sliceR / scaleX * fit, _width};
    const std::array<double, 4> y{0, _sliceT / scaleY * fit, _height - _sliceB / scaleY * fit, _height};
    for (std::size_t piece = 0; piece < 9; ++piece) {
        const std::size_t column = piece / 3;
        const std::size_t row = piece % 3;
        setPiecePosition(piece, x[column], y[row], x[column + 1], y[row + 1]);
    }
}

void QuadSlice2d::render(RenderProcess& process) {
    if (_visible && _texture) draw(process, getTransform());
}

}  // namespace zel::gpustage::s2d
