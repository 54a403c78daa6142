#pragma once
#include "zel/gpustage/gpu/Container3d.h"

namespace zel::gpustage::gpu {

// Shows its children in perspective, towards the origin of its parent, wherever it stands itself. What lies at depth 0
// keeps its place; what turns its back to the viewer is not drawn.
class Perspective3d : public Container3d {
public:
    void setPerspectiveActive(bool active) { _active = active; }                       // flat and two-sided while off
    void setMask(std::shared_ptr<s2d::Quad2d>, bool /*inverted*/ = false) override {}  // what it holds has its own
    void render(RenderProcess& process) override;

private:
    bool _active = true;
};

}  // namespace zel::gpustage::gpu
