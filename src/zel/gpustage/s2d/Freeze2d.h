#pragma once
#include "zel/gpustage/s2d/Quad2d.h"

namespace zel::gpustage::s2d {

// Everything that is drawn before it, as one still and darkened picture, and a wall to touches. Nothing while freezing
// is off: see RenderProcess::setFreezeEnabled().
class Freeze2d : public Quad2d {
public:
    Freeze2d();

    void render(RenderProcess& process) override;
    bool hitTest(HitTestProcess&, bool /*singleHit*/) override { return true; }
};

}  // namespace zel::gpustage::s2d
