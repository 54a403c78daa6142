#pragma once
#include <numbers>
#include <string>

#include "base/geom/Point.h"

namespace zel::math {

// A direction, in radians, and how far to go.
struct Polar {
    static constexpr double RAD2DEG = 180 / std::numbers::pi;
    static constexpr double DEG2RAD = std::numbers::pi / 180;

    double angle = 0;
    double length = 0;

    static Polar fromPoints(const base::geom::Point& endPoint, const base::geom::Point& startPoint = {});

    double angleDegrees() const { return angle * RAD2DEG; }
    std::string toString() const;
};

}  // namespace zel::math
