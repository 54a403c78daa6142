/*
 * Keeps an upright rectangle as a corner and a size, and derives the far edges from them.
 * Combining two works on edges and goes back to a size through between(), which does not sort
 * them, so crossed edges give a negative size. isEmpty() is what recognises such a result.
 */
#pragma once
#include <algorithm>

#include "base/geom/Point.h"

namespace base::geom {

struct Rectangle {
    double x = 0;
    double y = 0;
    double width = 0;
    double height = 0;

    static Rectangle between(double left, double top, double right, double bottom) {
        return {left, top, right - left, bottom - top};
    }

    bool operator==(const Rectangle&) const = default;
    double left() const { return x; }
    double top() const { return y; }
    double right() const { return x + width; }
    double bottom() const { return y + height; }
    Point middle() const { return {x + width / 2, y + height / 2}; }
    // Written as a negation so that a NaN size counts as empty too, as do zero and negative ones.
    bool isEmpty() const { return !(width > 0 && height > 0); }

    // The left and top edges belong to it, the right and bottom ones do not.
    bool contains(const Point& p) const { return p.x >= x && p.y >= y && p.x < right() && p.y < bottom(); }
    bool intersects(const Rectangle& other) const { return !intersection(other).isEmpty(); }

    Rectangle intersection(const Rectangle& other) const {
        // Spans 0 to 10 and 20 to 30 give left 20 and right 10, a width of -10, and so the zero
        // rectangle. Rectangles that merely share an edge end up the same way.
        const Rectangle common = between(std::max(x, other.x), std::max(y, other.y), std::min(right(), other.right()),
                                         std::min(bottom(), other.bottom()));
        return common.isEmpty() ? Rectangle{} : common;
    }

    // The smallest rectangle around both; an empty one adds nothing.
    Rectangle united(const Rectangle& other) const {
        if (isEmpty()) return other;
        if (other.isEmpty()) return *this;
        return between(std::min(x, other.x), std::min(y, other.y), std::max(right(), other.right()),
                       std::max(bottom(), other.bottom()));
    }

    Rectangle inflated(double dx, double dy) const { return {x - dx, y - dy, width + 2 * dx, height + 2 * dy}; }
};

}  // namespace base::geom
