#pragma once
#include "zel/gpustage/s2d/Container2d.h"

namespace zel::gpustage::gpu {

// A container that setTransform() turns and moves in space. Touches reach nothing in it.
class Container3d : public s2d::Container2d {
public:
    bool hitTest(HitTestProcess&, bool /*singleHit*/) override { return false; }
};

}  // namespace zel::gpustage::gpu
