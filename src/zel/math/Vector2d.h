#pragma once
#include <cmath>
#include <string>

#include "base/geom/Point.h"

namespace zel::math {

// A point that can be worked on: operations change the vector itself and return it, so that they chain, unless they
// say otherwise.
class Vector2d : public base::geom::Point {
public:
    Vector2d(double xP = 0, double yP = 0) : Point{xP, yP} {}

    static Vector2d polar(double len, double angle) { return {len * std::cos(angle), len * std::sin(angle)}; }
    static Vector2d interpolate(const Vector2d& first, const Vector2d& second, double f) {
        return {first.x + (second.x - first.x) * f, first.y + (second.y - first.y) * f};
    }
    static Vector2d fromPoint(const Point& p) { return {p.x, p.y}; }

    Vector2d& set(double xP = 0, double yP = 0) { return x = xP, y = yP, *this; }
    Vector2d& translate(const Vector2d& v) { return translateC(v.x, v.y); }
    Vector2d& translateC(double xP, double yP) { return set(x + xP, y + yP); }
    Vector2d& scaledTranslate(const Vector2d& v, double scale) { return translateC(v.x * scale, v.y * scale); }
    Vector2d& subtract(const Vector2d& v) { return subtractC(v.x, v.y); }
    Vector2d& subtractC(double xP, double yP) { return set(x - xP, y - yP); }
    Vector2d& scale(double s) { return scaleXY(s, s); }
    Vector2d& scaleXY(double sX, double sY) { return set(x * sX, y * sY); }
    Vector2d& normalise() { return scale(1 / length()); }
    Vector2d& rotate(double angle) {
        const double sine = std::sin(angle);
        const double cosine = std::cos(angle);
        return set(x * cosine - y * sine, x * sine + y * cosine);
    }

    Vector2d clone() const { return *this; }
    bool equals(const Vector2d& v) const { return *this == v; }

    double dot(const Vector2d& v) const { return x * v.x + y * v.y; }
    double cross(const Vector2d& v) const { return x * v.y - y * v.x; }
    Vector2d proj(const Vector2d& v) const { return v.clone().scale(dot(v) / v.lengthSquared()); }
    Vector2d projN(const Vector2d& v) const { return v.clone().scale(dot(v)); }  // on a vector of length 1

    double lengthSquared() const { return x * x + y * y; }
    double length() const { return std::sqrt(lengthSquared()); }
    double distanceSquared(const Vector2d& v) const { return clone().subtract(v).lengthSquared(); }
    double distance(const Vector2d& v) const { return std::sqrt(distanceSquared(v)); }
    double getAngle() const { return std::atan2(y, x); }

    std::string toString() const;
};

}  // namespace zel::math
