/*
 * Clips lines to what lies outside of polygons. Each segment is extended to an endless line, and
 * Crossings counts where that meets the polygon's edges before, within and behind the segment;
 * whether a count is even tells if an end is outside, so no separate point test is needed.
 * maskPath() walks the segments and lets Pieces begin a new output line after each stretch inside.
 */
#include "zel/math/IntersectionHelper.h"

#include <algorithm>

namespace zel::math {

namespace {

// Where the line through a segment crosses a polygon: how often before and behind the segment, and at which parts of
// it (0 to 1) in between.
struct Crossings {
    Crossings(const Vector2d& a, const Vector2d& b, const IntersectionHelper::Polygon& poly) {
        const Vector2d way = b.clone().subtract(a);
        for (std::size_t i = 0; i < poly.size(); ++i) {
            const Vector2d& corner = poly[i == 0 ? poly.size() - 1 : i - 1];
            const Vector2d edge = poly[i].clone().subtract(corner);
            const Vector2d toStart = a.clone().subtract(corner);
            const double den = way.cross(edge);
            // Either the edge is parallel to the segment or the segment has no length; there is no
            // single crossing to compute.
            if (den == 0) continue;
            // Both are fractions of their own line. From (0,0) to (4,0), with an edge from (1,-1)
            // to (1,1), the crossing is at 0.25 of the way and 0.5 of the edge.
            const double onWay = edge.cross(toStart) / den;
            const double onEdge = way.cross(toStart) / den;
            if (onEdge <= 0 || onEdge >= 1) continue;
            // A crossing exactly at the start counts as before, one exactly at the end as in
            // between. A bend of the path that lies on an edge is thus cut by one of its two
            // segments, not by both.
            if (onWay <= 0) {
                ++before;
            } else if (onWay > 1) {
                ++behind;
            } else {
                between.push_back(onWay);
            }
        }
        // The crossings were found in the order of the edges, but maskPath() switches sides along
        // the way.
        std::sort(between.begin(), between.end());
    }

    int before = 0;
    int behind = 0;
    std::vector<double> between;
};

// Collects the pieces of one line.
class Pieces {
public:
    // The first piece exists, empty and open, before any point is added; later ones begin only
    // with their first point.
    explicit Pieces(std::vector<IntersectionHelper::Polyline>& result) : _result(result) { _result.emplace_back(); }

    void add(const Vector2d& point) {
        if (!_isOpen) _result.emplace_back();
        _isOpen = true;
        _result.back().push_back(point);
    }
    void close() { _isOpen = false; }

private:
    std::vector<IntersectionHelper::Polyline>& _result;
    bool _isOpen = true;
};

}  // namespace

std::vector<IntersectionHelper::Polyline> IntersectionHelper::maskPath(const std::vector<Polyline>& pathList,
                                                                       const Polygon& poly) {
    std::vector<Polyline> result;
    for (const Polyline& path : pathList) {
        // Empty pieces that an earlier polygon left drop out here.
        if (path.empty()) continue;
        Pieces pieces(result);
        for (std::size_t i = 1; i < path.size(); ++i) {
            const Vector2d& a = path[i - 1];
            const Vector2d& b = path[i];
            const Crossings crossings(a, b, poly);
            // An even number of crossings on one side of a point: it is outside.
            bool isOutside = crossings.before % 2 == 0;
            // Only the start is added, since the end is the start of the next segment; the last
            // segment adds its own end below.
            if (isOutside) pieces.add(a);
            for (const double part : crossings.between) {
                pieces.add(Vector2d::interpolate(a, b, part));
                if (isOutside) pieces.close();
                isOutside = !isOutside;
            }
            if (i + 1 == path.size() && crossings.behind % 2 == 0) pieces.add(b);
        }
    }
    return result;
}

std::vector<IntersectionHelper::Polyline> IntersectionHelper::maskPaths(std::vector<Polyline> pathList,
                                                                        const std::vector<Polygon>& polyList) {
    for (const Polygon& poly : polyList) pathList = maskPath(pathList, poly);
    return pathList;
}

}  // namespace zel::math
