#include "zel/gpustage/gpu/Perspective3d.h"

#include "zel/gpustage/RenderProcess.h"

namespace zel::gpustage::gpu {

namespace {

// The eye stands 800 units before depth 0. Nothing reads the depth that comes out.
constexpr float EYE = 800;
constexpr base::geom::Matrix4 PERSPECTIVE{{EYE, 0, 0, 0, 0, EYE, 0, 0, 0, 0, 1, 1, 0, 0, 0, EYE}};

}  // namespace

void Perspective3d::render(RenderProcess& process) {
    if (!_visible) return;
    if (_active) process.pushTransform(PERSPECTIVE, true);
    drawContent(process);
    if (_active) process.popTransform(true);
}

}  // namespace zel::gpustage::gpu
