/*
 * Turns the way between two points into an angle and a length, and writes such a pair in degrees.
 */
#include "zel/math/Polar.h"

#include <cmath>

#include "base/Number.h"

namespace zel::math {

Polar Polar::fromPoints(const base::geom::Point& endPoint, const base::geom::Point& startPoint) {
    const base::geom::Point way = endPoint - startPoint;
    // The angle lies between -pi and pi; equal points give 0 for both.
    return {std::atan2(way.y, way.x), std::hypot(way.x, way.y)};
}

std::string Polar::toString() const {
    return "(angle=" + base::number::toText(angleDegrees()) + ", length=" + base::number::toText(length) + ")";
}

}  // namespace zel::math
