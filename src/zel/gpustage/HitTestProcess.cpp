/*
 * Follows one touch point down the display tree: a pushed transform is multiplied onto the one
 * above it, and the inverse of the product brings the point into the node's units.
 */
#include "zel/gpustage/HitTestProcess.h"

#include <cmath>

#include "zel/gpustage/CoreDisplay.h"

namespace zel::gpustage {

HitTestProcess::HitTestProcess(double x, double y, double reach)
    : _position{std::trunc(x), std::trunc(y)}, _reach(reach) {}

void HitTestProcess::pushTransform(const base::geom::Matrix4& transform) {
    // Computed before emplace_back(), which may move the entries.
    const base::geom::Matrix4 next = _transforms[_depth] * transform;
    if (++_depth == _transforms.size()) _transforms.emplace_back();
    _transforms[_depth] = next;
}

base::geom::Point HitTestProcess::getLocalPosition() const {
    return _transforms[_depth].inverted().transform(_position);
}

base::geom::Rectangle HitTestProcess::widened(const base::geom::Rectangle& area) const {
    if (_reach == 0) return area;
    // The inverse turns pixels into units: for a node at scale 2 it holds 0.5, so a reach of 20
    // widens by 10.
    const auto& toLocal = _transforms[_depth].inverted().m;
    return area.inflated(_reach * std::hypot(toLocal[0], toLocal[4]), _reach * std::hypot(toLocal[1], toLocal[5]));
}

void HitTestProcess::addHitData(HitData hit, int index) {
    // An index from 0 up to the number of hits inserts ahead of the hit that is there.
    _hits.insert(index < 0 ? _hits.end() : _hits.begin() + index, std::move(hit));
}

}  // namespace zel::gpustage
