/*
 * Offers each mark in two ways: the draw methods add it to a shape that the caller passes, the
 * shape methods return a new shape holding only the mark. All are static and keep no state.
 */
#pragma once
#include <cstdint>
#include <memory>

namespace platform::drawing {
class Shape;
}

namespace zel::draw {

// Plain marks, magenta unless told otherwise: a cross around the origin, and a rectangle.
class DrawDebug {
public:
    static constexpr std::uint32_t MAGENTA = 0xFF00FF;

    // The fill set here stays on the surface afterwards, so set another before drawing on.
    static void drawX(platform::drawing::Shape& surface, double size = 30, std::uint32_t color = MAGENTA,
                      double alpha = 1);
    static void drawRect(platform::drawing::Shape& surface, double width, double height, std::uint32_t color = MAGENTA,
                         double alpha = 1);

    static std::shared_ptr<platform::drawing::Shape> shapeX(double size = 30, std::uint32_t color = MAGENTA,
                                                            double alpha = 1);
    // Unlike drawRect(), this takes a position for the corner.
    static std::shared_ptr<platform::drawing::Shape> shapeRect(double x, double y, double width, double height,
                                                               std::uint32_t color = MAGENTA, double alpha = 1);
};

}  // namespace zel::draw
