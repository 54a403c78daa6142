/*
 * Measures a path of straight segments and finds the point or the direction at a distance along
 * it. find() walks the segments for both.
 */
#include "zel/helper/PathHelper.h"

#include <cmath>

namespace zel::helper {

namespace {

using base::geom::Point;

struct Segment {
    Segment(const Point& from, const Point& to) : start(from), way(to - from), length(std::hypot(way.x, way.y)) {}

    // Initialised in this order: `length` is worked out from `way`.
    Point start;
    Point way;
    double length;
};

// The segment on which `distance` falls, which becomes the distance from its start. `turns` counts those walked.
std::optional<Segment> find(PathHelper::Path path, double& distance, int& turns) {
    turns = 1;
    for (std::size_t i = 1; i < path.size(); ++i, ++turns) {
        const Segment segment(path[i - 1], path[i]);
        // On (0,0), (3,0), (3,4), distance 5 leaves 2 on the second segment: position (3,2),
        // direction (0,1). Callers divide by the length, so it mustn't be zero.
        if (segment.length > 0 && distance < segment.length) return segment;
        distance -= segment.length;
    }
    return std::nullopt;
}

}  // namespace

double PathHelper::getPathLength(Path path) {
    double length = 0;
    for (std::size_t i = 1; i < path.size(); ++i) length += Segment(path[i - 1], path[i]).length;
    return length;
}

std::optional<Point> PathHelper::getPathPosition(Path path, double distance) {
    const auto segment = find(path, distance, _turns);
    if (!segment) return std::nullopt;
    return segment->start + segment->way * (distance / segment->length);
}

std::optional<Point> PathHelper::getPathDelta(Path path, double distance) {
    // A local count, so that `_turns` keeps the one from getPathPosition().
    int turns = 0;
    const auto segment = find(path, distance, turns);
    if (!segment) return std::nullopt;
    return segment->way * (1 / segment->length);
}

}  // namespace zel::helper
