#pragma once
#include "zel/gpustage/CoreDisplay.h"

namespace zel::gpustage::gpu {

// A node in space: its place is a whole matrix, without position, scale or angle to make it from.
class Display3d : public CoreDisplay {
public:
    void setTransform(const base::geom::Matrix4& transform) { _transform = transform; }
    base::geom::Matrix4 getInvTransform() override { return _transform.inverted(); }
};

}  // namespace zel::gpustage::gpu
