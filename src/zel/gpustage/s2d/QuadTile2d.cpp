#include "zel/gpustage/s2d/QuadTile2d.h"

namespace zel::gpustage::s2d {

QuadTile2d::QuadTile2d(double width, double height, double tileWidth, double tileHeight,
                       std::shared_ptr<texture::CoreTexture> texture)
    : Quad2d(width, height, std::move(texture)), _tileWidth(tileWidth), _tileHeight(tileHeight) {}

void QuadTile2d::setUvOffset(double x, double y) {
    _uvOffsetX = x;
    _uvOffsetY = y;
    updateUVList();
}

void QuadTile2d::setDimensions(double width, double height) {
    setBaseDimensions(width, height);
    updateUVList();
}

void QuadTile2d::updateUVList() {
    setPieceUV(0, _uvOffsetX / _tileWidth, _uvOffsetY / _tileHeight, (_width + _uvOffsetX) / _tileWidth,
               (_height + _uvOffsetY) / _tileHeight);
}

}  // namespace zel::gpustage::s2d
