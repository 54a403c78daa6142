#pragma once
#include <memory>
#include <vector>

#include "base/geom/Matrix4.h"
#include "base/geom/Point.h"
#include "base/geom/Rectangle.h"

namespace zel::gpustage {

class CoreDisplay;

// One node under the finger, with the touch in the node's own units. It keeps the node for as long as the touch may
// still tell it something.
struct HitData {
    std::shared_ptr<CoreDisplay> display;
    base::geom::Point localPosition;
};

// One walk over the display tree for one touch point: the transforms down to the node being tested, and the hits in the
// order in which events are delivered.
class HitTestProcess {
public:
    // Pixels of the GPU surface; fractions are cut. With a reach it finds all that lies so near.
    HitTestProcess(double x, double y, double reach = 0);

    void pushTransform(const base::geom::Matrix4& transform);
    void popTransform() { --_depth; }

    base::geom::Point getLocalPosition() const;
    base::geom::Rectangle widened(const base::geom::Rectangle& area) const;  // by the reach, in the node's units

    std::size_t getHitIndex() const { return _hits.size(); }
    void addHitData(HitData hit, int index = -1);
    const std::vector<HitData>& getHitDataList() const { return _hits; }

private:
    base::geom::Point _position;
    double _reach;
    std::vector<base::geom::Matrix4> _transforms{1};
    std::size_t _depth = 0;
    std::vector<HitData> _hits;
};

}  // namespace zel::gpustage
