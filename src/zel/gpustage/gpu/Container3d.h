#pragma once
#include <numbers>

#include "zel/gpustage/s2d/Container2d.h"

namespace zel::gpustage::gpu {

// A container that setTransform() turns and moves in space. Touches reach nothing in it.
class Container3d : public s2d::Container2d {
public:
    void turn(double degrees) {  // about its vertical axis; at 180 its back shows
        base::geom::Matrix4 turned;
        turned.prependRotationY(degrees * std::numbers::pi / 180);
        setTransform(turned);
    }

    bool hitTest(HitTestProcess&, bool /*singleHit*/) override { return false; }
};

}  // namespace zel::gpustage::gpu
