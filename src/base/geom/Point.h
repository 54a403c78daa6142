/*
 * A pair of doubles with exact comparison and with arithmetic that returns a new point and leaves
 * its operands unchanged.
 */
#pragma once

namespace base::geom {

struct Point {
    double x = 0;
    double y = 0;

    bool operator==(const Point&) const = default;
    Point operator+(const Point& other) const { return {x + other.x, y + other.y}; }
    Point operator-(const Point& other) const { return {x - other.x, y - other.y}; }
    Point operator*(double factor) const { return {x * factor, y * factor}; }
};

}  // namespace base::geom
