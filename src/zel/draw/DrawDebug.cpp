/*
 * Paints crosses and rectangles for checking positions, either into a shape that the caller has or
 * into a new one. Each method sets its own fill before drawing, as lines take their colour from it
 * too.
 */
#include "zel/draw/DrawDebug.h"

#include "platform/drawing/Shape.h"

namespace zel::draw {

using platform::drawing::Shape;

void DrawDebug::drawX(Shape& surface, double size, std::uint32_t color, double alpha) {
    surface.fill(color, alpha);
    // The size reaches from the centre to each side, so 30 makes a cross 60 wide.
    surface.drawLine({-size, -size}, {size, size}, 1);
    surface.drawLine({size, -size}, {-size, size}, 1);
}

void DrawDebug::drawRect(Shape& surface, double width, double height, std::uint32_t color, double alpha) {
    surface.fill(color, alpha);
    surface.drawRect({0, 0, width, height});
}

std::shared_ptr<Shape> DrawDebug::shapeX(double size, std::uint32_t color, double alpha) {
    auto shape = base::create<Shape>();
    drawX(*shape, size, color, alpha);
    return shape;
}

std::shared_ptr<Shape> DrawDebug::shapeRect(double x, double y, double width, double height, std::uint32_t color,
                                            double alpha) {
    auto shape = base::create<Shape>();
    shape->fill(color, alpha);
    // The offset goes into the drawing; the new shape's own position is left alone.
    shape->drawRect({x, y, width, height});
    return shape;
}

}  // namespace zel::draw
