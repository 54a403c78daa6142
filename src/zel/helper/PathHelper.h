#pragma once
#include <optional>
#include <span>

#include "base/geom/Point.h"

namespace zel::helper {

// Places along a line of straight segments, by their distance from its first point. There are none past its end.
class PathHelper {
public:
    using Path = std::span<const base::geom::Point>;

    static double getPathLength(Path path);
    static std::optional<base::geom::Point> getPathPosition(Path path, double distance);
    static std::optional<base::geom::Point> getPathDelta(Path path, double distance);  // the direction, 1 long

    // The segment, counted from 1, on which the last getPathPosition() ended.
    static int getTurns() { return _turns; }

private:
    static inline int _turns = 0;
};

}  // namespace zel::helper
