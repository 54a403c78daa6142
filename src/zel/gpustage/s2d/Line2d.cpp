/*
 * Builds a thick line out of quads. Changing the points drops the vertices, and the next render()
 * has build() make them again: one quad per segment, a fan of triangles round the outside of each
 * bend, and half-round fans as caps. Neighbouring segments share the inner corner of a bend, while
 * the fan fills the gap between their outer corners.
 */
#include "zel/gpustage/s2d/Line2d.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "platform/drawing/Shape.h"
#include "zel/gpustage/texture/source/DisplaySource.h"

namespace zel::gpustage::s2d {

namespace {

using math::Vector2d;

// A quarter turn: (1, 0) becomes (0, 1).
Vector2d perpendicular(const Vector2d& v) {
    return {-v.y, v.x};
}

Vector2d along(const Vector2d& from, const Vector2d& to) {
    return to.clone().subtract(from).normalise();
}

Vector2d moved(const Vector2d& point, const Vector2d& direction, double distance) {
    return point.clone().scaledTranslate(direction, distance);
}

}  // namespace

Line2d::Line2d(std::shared_ptr<texture::CoreTexture> texture, double thickness, double quality, bool startCap,
               bool endCap)
    : Quad2d(0, 0, std::move(texture)),
      _halfThickness(thickness / 2),
      _curveAngle(std::numbers::pi / quality),
      _startCap(startCap),
      _endCap(endCap) {}

std::shared_ptr<texture::source::TextureSourceI> Line2d::createBasicSource(double thickness, std::uint32_t color,
                                                                           double alpha) {
    // Clear at both edges and full in between: at a thickness of 17, each fade is 30 / 255 * 17 =
    // 2 wide.
    return createSource(thickness,
                        {{color, 0, 0}, {color, alpha, 30 / 255.0}, {color, alpha, 225 / 255.0}, {color, 0, 1}});
}

std::shared_ptr<texture::source::TextureSourceI> Line2d::createSource(
    double thickness, std::vector<platform::drawing::Shape::Stop> stops) {
    const auto stroke = base::create<platform::drawing::Shape>();
    // The colours run along x because u runs across the line. The height of 4 has no effect on the
    // line's looks, as addQuad() samples the middle row.
    stroke->fillLinear(std::move(stops), {0, 0}, {thickness, 0});
    stroke->drawRect({0, 0, thickness, 4});
    return std::make_shared<texture::source::DisplaySource>(stroke);
}

void Line2d::addPoint(double x, double y) {
    _pointList.emplace_back(x, y);
    changed();
}

void Line2d::addPath(const std::vector<Vector>& vList) {
    _pointList.insert(_pointList.end(), vList.begin(), vList.end());
    changed();
}

void Line2d::clear() {
    _pointList.clear();
    changed();
}

void Line2d::changed() {
    _vertices.clear();
    invalidateFlattenParents();
}

void Line2d::render(RenderProcess& process) {
    if (!_visible || !_texture) return;
    // An empty list stands for "not built yet". A line with fewer than two different points stays
    // empty, so it is tried again at each render and draws nothing.
    if (_vertices.empty()) build();
    if (!_vertices.empty()) draw(process, getTransform());
}

// The corners go in the order of Quad2d's pieces: first and second along one edge, third and
// fourth along the other in the same direction. Any other order would make the quad cross itself.
void Line2d::addQuad(const Corner& first, const Corner& second, const Corner& third, const Corner& fourth) {
    for (const Corner* corner : {&first, &second, &third, &fourth}) {
        const base::geom::Point3 position{static_cast<float>(corner->at.x), static_cast<float>(corner->at.y), 0};
        _vertices.push_back({position, static_cast<float>(corner->u), 0.5F});
    }
}

void Line2d::addFan(const Corner& apex, const Arc& arc, double rimU) {
    Corner previous{{}, rimU};
    // Runs one step past the sweep and clamps the last angle to it, so the rim ends exactly there.
    // With steps of 18 degrees, a sweep of 50 stops at 0, 18, 36 and 50, which makes three
    // triangles; a sweep of 0 makes none.
    for (double turned = 0; turned < arc.sweep + _curveAngle; turned += _curveAngle) {
        const double angle = arc.from + arc.direction * std::min(turned, arc.sweep);
        // The sine is negated here and in the atan2() calls that give `from`; the two must agree,
        // or the fan would start on the wrong side.
        const Corner next{
            arc.middle.clone().translateC(_halfThickness * std::cos(angle), -_halfThickness * std::sin(angle)), rimU};
        // A triangle, written as a quad with the apex twice. The first pass only finds the
        // starting corner.
        if (turned > 0) addQuad(apex, apex, previous, next);
        previous = next;
    }
}

void Line2d::addCap(const Vector& point, const Vector& normal, double direction) {
    // Starts at `direction` times the normal and sweeps a half turn. Flipping both the start and
    // the direction covers the same half circle.
    const double from = std::atan2(-direction * normal.y, direction * normal.x);
    addFan({point, 0.5}, {point, from, direction, std::numbers::pi}, direction > 0 ? 1 : 0);
}

void Line2d::build() {
    // A point that repeats the last one gives no direction.
    std::vector<Vector> points = _pointList;
    points.erase(std::unique(points.begin(), points.end()), points.end());
    if (points.size() < 2) return;
    const double half = _halfThickness;

    // Where the next segment begins: at the inner and the outer corner of the last turn, which went to `side`.
    const Vector startNormal = perpendicular(along(points[1], points[0]));
    Vector inner = moved(points[0], startNormal, half);
    Vector outer = moved(points[0], startNormal, -half);
    double side = 1;
    const auto addSegment = [&](const Vector& innerEnd, const Vector& outerEnd, double turn) {
        const double u = turn > 0 ? 1 : 0;
        // When the line bends the other way than before, the last inner corner lies on the same
        // edge as the new outer one. The pairs are swapped then, to keep the quad from crossing
        // itself.
        if (side == turn) {
            addQuad({inner, u}, {innerEnd, u}, {outer, 1 - u}, {outerEnd, 1 - u});
        } else {
            addQuad({outerEnd, u}, {inner, u}, {innerEnd, 1 - u}, {outer, 1 - u});
        }
    };

    if (_startCap) addCap(points[0], startNormal, 1);
    for (std::size_t i = 1; i + 1 < points.size(); ++i) {
        const Vector& point = points[i];
        const Vector in = along(points[i - 1], point);
        const Vector out = along(point, points[i + 1]);
        const Vector normal = perpendicular(in);
        // 1 if the line bends away from `normal`, -1 if towards it: from (1, 0) to (0, -1) gives
        // 1. The inner side is thus at -turn * normal.
        const double turn = in.dot(perpendicular(out)) > 0 ? 1 : -1;
        // Rounding can push the product of two unit vectors just past 1, where acos() gives no
        // number.
        const double angle = std::acos(std::clamp(in.dot(out), -1.0, 1.0));
        // The inner edges of a line that turns back on itself meet nowhere near.
        const double reach = std::min(half * std::tan(angle / 2),
                                      std::max(point.distance(points[i - 1]), point.distance(points[i + 1])));
        const Vector corner = moved(moved(point, in, -reach), normal, -turn * half);
        addSegment(corner, moved(point, normal, turn * half), turn);
        // Sweeps from the outer end of this segment to the outer start of the next one, by the
        // angle of the bend.
        addFan({corner, turn > 0 ? 0.0 : 1.0}, {point, std::atan2(-turn * normal.y, turn * normal.x), turn, angle},
               turn > 0 ? 1 : 0);
        inner = corner;
        outer = moved(point, perpendicular(out), turn * half);
        side = turn;
    }
    const Vector& end = points.back();
    const Vector normal = perpendicular(along(points[points.size() - 2], end));
    // The last segment ends without a bend, so a turn of 1 just names which end counts as inner.
    addSegment(moved(end, normal, -half), moved(end, normal, half), 1);
    if (_endCap) addCap(end, normal, side);
}

}  // namespace zel::gpustage::s2d
