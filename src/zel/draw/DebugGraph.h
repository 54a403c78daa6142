#pragma once
#include <cstdint>
#include <memory>
#include <optional>

#include "base/geom/Point.h"

namespace platform::drawing {
class Shape;
}

namespace zel::draw {

// Plots a value against time, or against another one, to tune how things move. Nothing is cut off at its edges.
class DebugGraph {
public:
    DebugGraph(double width, double height, double xMin, double yMin, double xMax, double yMax);

    void addVertical(double x, std::uint32_t color = 0xFF00FF);
    void addPoint(double x, double y);  // joined to the one before

    const std::shared_ptr<platform::drawing::Shape>& getDisplay() const { return _display; }

private:
    double placeX(double x) const { return (x - _xMin) / (_xMax - _xMin) * _width; }

    double _width;
    double _height;
    double _xMin;
    double _yMin;
    double _xMax;
    double _yMax;
    std::optional<base::geom::Point> _last;
    std::shared_ptr<platform::drawing::Shape> _display;
};

}  // namespace zel::draw
