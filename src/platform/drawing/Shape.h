#pragma once
#include <vector>

#include "platform/drawing/DisplayObject.h"

namespace platform::drawing {

// Filled figures and lines, laid over each other in the order in which they were drawn:
//
//     shape->fill(0xFFD700);
//     shape->drawCircle({50, 50}, 20);
class Shape : public DisplayObject {
public:
    struct Stop {
        std::uint32_t color = 0;
        double alpha = 1;
        double place = 0;  // from 0 to 1
    };

    // The filling of the figures that follow; black before the first.
    void fill(std::uint32_t color, double alpha = 1);
    void fillLinear(std::vector<Stop> stops, const base::geom::Point& from, const base::geom::Point& to);
    void fillRadial(std::vector<Stop> stops, const base::geom::Point& middle, double radius);

    void drawRect(const base::geom::Rectangle& area);
    void drawRoundRect(const base::geom::Rectangle& area, double radius);
    void outlineRoundRect(const base::geom::Rectangle& area, double radius, double thickness);  // around its edge
    void drawCircle(const base::geom::Point& middle, double radius);
    void drawPolygon(const std::vector<base::geom::Point>& corners);
    void drawLine(const base::geom::Point& from, const base::geom::Point& to, double thickness);  // with round ends
    void clear();

    base::geom::Rectangle bounds() const override;
    void paint(_cairo* context) override;
    std::uint64_t painting() const override { return _painting; }

private:
    struct Filling {
        std::vector<Stop> stops{{}};
        base::geom::Point from;
        base::geom::Point to;
        double radius = 0;  // 0: along the line between the points
    };
    struct Figure {
        Filling filling;
        base::geom::Rectangle area;
        double radius = 0;                       // of the corners, and of a line's ends
        std::vector<base::geom::Point> corners;  // of a polygon; two make a line
        double outline = 0;                      // its thickness; 0: filled
    };

    void add(Figure figure);

    Filling _filling;
    std::vector<Figure> _figures;
    std::uint64_t _painting = nextPainting();
};

}  // namespace platform::drawing
