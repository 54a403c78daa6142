#pragma once
#include <vector>

#include "zel/math/Vector2d.h"

namespace zel::math {

// Cuts lines where they run into shapes, so that a line is not drawn over what it leads to.
class IntersectionHelper {
public:
    using Polyline = std::vector<Vector2d>;
    using Polygon = std::vector<Vector2d>;  // closed from its last corner to its first

    // The pieces outside of a polygon, in the order of the lines. A line that is wholly inside leaves an empty piece.
    static std::vector<Polyline> maskPath(const std::vector<Polyline>& pathList, const Polygon& poly);

    // One polygon after the other.
    static std::vector<Polyline> maskPaths(std::vector<Polyline> pathList, const std::vector<Polygon>& polyList);
};

}  // namespace zel::math
