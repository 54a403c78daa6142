/*
 * Shifts quads so that their texture's pixels fall on the screen's. The constructor reads scale
 * and origin from the node's matrix; align() leaves a quad alone if the matrix turns or mirrors,
 * or the sizes differ.
 */
#include "zel/gpustage/s2d/PixelGrid.h"

#include <cmath>

namespace zel::gpustage::s2d {

PixelGrid::PixelGrid(const base::geom::Matrix4& toScreen)
    : _scale{toScreen.m[0], toScreen.m[5]},
      _origin{toScreen.m[12], toScreen.m[13]},
      _isUpright(toScreen.m[1] == 0 && toScreen.m[4] == 0 && toScreen.m[0] > 0 && toScreen.m[5] > 0) {}

base::geom::Rectangle PixelGrid::align(const base::geom::Rectangle& quad, int textureWidth, int textureHeight) const {
    // Textures are rounded up to whole pixels.
    const auto matches = [](double shown, int pixels) { return pixels > shown - 0.1 && pixels < shown + 1.1; };
    const bool isOneToOne =
        matches(quad.width * _scale.x, textureWidth) && matches(quad.height * _scale.y, textureHeight);
    if (!_isUpright || !isOneToOne) return quad;
    const auto aligned = [](double at, double scale, double origin) {
        // Position and origin are rounded apart, so the origin shifts all quads alike. At scale 1
        // and origin 10.3, 5.4 becomes 5 + 10 - 10.3 = 4.7, which is 15 on the screen.
        return (std::round(at * scale) + std::round(origin) - origin) / scale;
    };
    return {aligned(quad.x, _scale.x, _origin.x), aligned(quad.y, _scale.y, _origin.y), textureWidth / _scale.x,
            textureHeight / _scale.y};
}

}  // namespace zel::gpustage::s2d
