#pragma once
#include "zel/gpustage/s2d/Display2d.h"

namespace zel::gpustage::s2d {

// Shows another node at a place of its own, also while that one is hidden, and passes touches on to it. The proxy's
// sub-rectangle cuts the other, if that is a quad.
class Proxy2d : public Display2d {
public:
    explicit Proxy2d(std::shared_ptr<Display2d> target = nullptr) : _target(std::move(target)) {}

    void render(RenderProcess& process) override;
    bool hitTest(HitTestProcess& process, bool singleHit) override;

private:
    std::shared_ptr<Display2d> _target;
    bool _isInTarget = false;  // a proxy within its own target shows it once
};

}  // namespace zel::gpustage::s2d
