#include "zel/gpustage/HitTestProcess.h"

#include <cmath>

#include "zel/gpustage/CoreDisplay.h"

namespace zel::gpustage {

HitTestProcess::HitTestProcess(double x, double y) : _position{std::trunc(x), std::trunc(y)} {}

void HitTestProcess::pushTransform(const base::geom::Matrix4& transform) {
    const base::geom::Matrix4 next = _transforms[_depth] * transform;
    if (++_depth == _transforms.size()) _transforms.emplace_back();
    _transforms[_depth] = next;
}

base::geom::Point HitTestProcess::getLocalPosition() const {
    return _transforms[_depth].inverted().transform(_position);
}

void HitTestProcess::addHitData(HitData hit, int index) {
    _hits.insert(index < 0 ? _hits.end() : _hits.begin() + index, std::move(hit));
}

}  // namespace zel::gpustage
