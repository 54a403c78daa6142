/*
 * Draws or hit-tests the target under the proxy's own transform. A flag held for the length of the
 * call stops the recursion when the target contains the proxy.
 */
#include "zel/gpustage/s2d/Proxy2d.h"

#include "base/Reentry.h"
#include "zel/gpustage/HitTestProcess.h"
#include "zel/gpustage/RenderProcess.h"

namespace zel::gpustage::s2d {

void Proxy2d::render(RenderProcess& process) {
    const base::Reentry reentry(_isInTarget);
    if (!_visible || !_target || reentry.isNested()) return;
    process.pushTransform(getTransform());
    if (_color) process.pushColor(*_color);
    const auto own = _target->getSubRect();
    // The target is lent the proxy's cut for this one drawing and gets its own back afterwards,
    // since it may also be shown elsewhere. Equal cuts are left alone, which spares a quad from
    // rewriting its vertices twice.
    const bool cuts = own != _subRect;
    if (cuts) _target->setSubRect(_subRect);
    _target->renderHidden(process);
    if (cuts) _target->setSubRect(own);
    if (_color) process.popColor();
    process.popTransform();
}

bool Proxy2d::hitTest(HitTestProcess& process, bool singleHit) {
    const base::Reentry reentry(_isInTarget);
    if (!_visible || !_target || reentry.isNested()) return false;
    process.pushTransform(getTransform());
    const bool hit = _target->hitTest(process, singleHit);
    process.popTransform();
    return hit;
}

}  // namespace zel::gpustage::s2d
