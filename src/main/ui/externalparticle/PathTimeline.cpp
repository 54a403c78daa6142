/*
 * Turns lists of points into curves of samples that know their distance from the start, and then
 * finds the place for a given progress. The constructor does the costly part, bending and
 * measuring each path, while at() only searches the samples and blends two of them. Blending by
 * distance keeps the pace even within a curve, however unevenly its points are spread.
 */
#include "main/ui/externalparticle/PathTimeline.h"

namespace client::ui::externalparticle {

namespace {

constexpr int SAMPLES_A_BEND = 16;

double bezier(double from, double pull, double push, double to, double t) {
    const double s = 1 - t;
    return s * s * s * from + 3 * s * t * (s * pull + t * push) + t * t * t * to;
}

}  // namespace

PathTimeline::PathTimeline(const std::vector<ParticlePath>& paths) {
    if (paths.empty()) throw base::Error("A particle emitter needs a path");
    for (const ParticlePath& path : paths) {
        if (path.path.empty()) throw base::Error("A particle path needs a point");
        std::vector<Point> points = path.path;
        // The end of the previous curve becomes the first point of this one, which closes the gap
        // between them.
        if (!_curves.empty()) points.insert(points.begin(), _curves.back().back().place);
        // Equal neighbours would make a stretch without length. One point is left in any case,
        // which curveThrough relies on.
        points.erase(std::unique(points.begin(), points.end()), points.end());
        _curves.push_back(curveThrough(points, path.curviness));
    }
}

// A cardinal spline: at each point the curve runs as the line between its two neighbours does.
PathTimeline::Curve PathTimeline::curveThrough(const std::vector<Point>& points, double curviness) {
    // For neighbours at 0, 30 and 60 and a curviness of 1, the handle after 30 lies at 30 + 60 / 6
    // = 40. A curviness of 0 puts the handles on the points, and the lines are straight.
    const double reach = curviness / 6;
    Curve curve{{points.front(), 0}};
    for (std::size_t i = 1; i < points.size(); ++i) {
        // The first and last points lack a neighbour and stand in for it themselves.
        const Point& before = points[i < 2 ? 0 : i - 2];
        const Point& from = points[i - 1];
        const Point& to = points[i];
        const Point& after = points[std::min(i + 1, points.size() - 1)];
        const auto along = [&](double Point::*axis, double t) {
            return bezier(from.*axis, from.*axis + (to.*axis - before.*axis) * reach,
                          to.*axis - (after.*axis - from.*axis) * reach, to.*axis, t);
        };
        for (double step = 1; step <= SAMPLES_A_BEND; ++step) {
            const Point place{along(&Point::x, step / SAMPLES_A_BEND), along(&Point::y, step / SAMPLES_A_BEND)};
            const Point way = place - curve.back().place;
            curve.push_back({place, curve.back().distance + std::hypot(way.x, way.y)});
        }
    }
    return curve;
}

Point PathTimeline::at(double progress) const {
    // With three paths, a progress of 0.5 is a share of 1.5, halfway along the second curve. A
    // progress of 1 gives 3, which the minimum below brings back to the end of the last curve.
    const double share = progress * static_cast<double>(_curves.size());
    const std::size_t index = std::min(static_cast<std::size_t>(share), _curves.size() - 1);
    const Curve& curve = _curves[index];
    const double distance = (share - static_cast<double>(index)) * curve.back().distance;
    const auto next = std::ranges::upper_bound(curve, distance, {}, &Sample::distance);
    // No sample lies beyond the end of a curve, nor beyond the only sample of a single point.
    if (next == curve.begin() || next == curve.end()) return curve.back().place;
    const Sample& last = *std::prev(next);
    const double t = (distance - last.distance) / (next->distance - last.distance);
    return {std::lerp(last.place.x, next->place.x, t), std::lerp(last.place.y, next->place.y, t)};
}

}  // namespace client::ui::externalparticle
