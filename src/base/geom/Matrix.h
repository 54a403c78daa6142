#pragma once
#include <cmath>

#include "base/geom/Point.h"
#include "base/geom/Rectangle.h"

namespace base::geom {

// Maps (x, y) to (a x + c y + tx, b x + d y + ty).
struct Matrix {
    double a = 1;
    double b = 0;
    double c = 0;
    double d = 1;
    double tx = 0;
    double ty = 0;

    bool operator==(const Matrix&) const = default;

    Point transform(const Point& p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }

    // First this, then `next`.
    Matrix then(const Matrix& next) const {
        return {a * next.a + b * next.c,
                a * next.b + b * next.d,
                c * next.a + d * next.c,
                c * next.b + d * next.d,
                tx * next.a + ty * next.c + next.tx,
                tx * next.b + ty * next.d + next.ty};
    }

    void concat(const Matrix& next) { *this = then(next); }           // `next` is applied last
    void prepend(const Matrix& first) { *this = first.then(*this); }  // `first` is applied first
    void translate(double dx, double dy) { tx += dx, ty += dy; }
    void scale(double sx, double sy) { concat({sx, 0, 0, sy, 0, 0}); }
    void rotate(double radians) {
        const double sine = std::sin(radians);
        const double cosine = std::cos(radians);
        concat({cosine, sine, -sine, cosine, 0, 0});
    }

    double determinant() const { return a * d - b * c; }
    // A matrix that flattens everything has no way back: its inverse maps all to 0.
    Matrix inverted() const {
        const double det = determinant();
        if (det == 0 || !std::isfinite(det)) return {0, 0, 0, 0, 0, 0};
        return {d / det, -b / det, -c / det, a / det, (c * ty - d * tx) / det, (b * tx - a * ty) / det};
    }

    // The upright rectangle around the transformed one.
    Rectangle transformBounds(const Rectangle& r) const {
        const Point corners[] = {transform({r.left(), r.top()}), transform({r.right(), r.top()}),
                                 transform({r.left(), r.bottom()}), transform({r.right(), r.bottom()})};
        Point low = corners[0];
        Point high = corners[0];
        for (const Point& p : corners) {
            low = {std::min(low.x, p.x), std::min(low.y, p.y)};
            high = {std::max(high.x, p.x), std::max(high.y, p.y)};
        }
        return Rectangle::between(low.x, low.y, high.x, high.y);
    }
};

}  // namespace base::geom
