/*
 * Draws a graph straight into one shape, on a pale background laid down at construction. Nothing
 * is stored but the last point, so what has been drawn cannot be rescaled.
 */
#include "zel/draw/DebugGraph.h"

#include "platform/drawing/Shape.h"

namespace zel::draw {

namespace {

constexpr double HAIRLINE = 1;

}  // namespace

DebugGraph::DebugGraph(double width, double height, double xMin, double yMin, double xMax, double yMax)
    : _width(width),
      _height(height),
      _xMin(xMin),
      _yMin(yMin),
      _xMax(xMax),
      _yMax(yMax),
      _display(base::create<platform::drawing::Shape>()) {
    _display->fill(0xFFFFFF, 0.3);
    _display->drawRect({0, 0, width, height});
}

void DebugGraph::addVertical(double x, std::uint32_t color) {
    _display->fill(color);
    _display->drawLine({placeX(x), 0}, {placeX(x), _height}, HAIRLINE);
}

void DebugGraph::addPoint(double x, double y) {
    // Display y grows downwards, so the value is flipped: with a height of 100 and a range of 0 to
    // 10, 2.5 lands at 75.
    const base::geom::Point point{placeX(x), (1 - (y - _yMin) / (_yMax - _yMin)) * _height};
    if (_last) {
        _display->fill(0xFF0000);
        _display->drawLine(*_last, point, HAIRLINE);
    }
    _last = point;
}

}  // namespace zel::draw
