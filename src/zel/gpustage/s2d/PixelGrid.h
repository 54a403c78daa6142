#pragma once
#include "base/geom/Matrix4.h"
#include "base/geom/Rectangle.h"

namespace zel::gpustage::s2d {

// The screen's pixels, seen from a node. Letters are drawn for whole pixels; between two of them they would blur.
class PixelGrid {
public:
    explicit PixelGrid(const base::geom::Matrix4& toScreen);

    // Puts a quad onto the pixels next to it, if its texture has one pixel for each of the screen's. What is turned or
    // scaled stays where it is. The quads of a node keep their distances wherever it moves.
    base::geom::Rectangle align(const base::geom::Rectangle& quad, int textureWidth, int textureHeight) const;

private:
    base::geom::Point _scale;
    base::geom::Point _origin;
    bool _isUpright;
};

}  // namespace zel::gpustage::s2d
