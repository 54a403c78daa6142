/*
 * Records figures and paints them later with Cairo. Each drawing call stores a figure with a copy
 * of the current filling, so a new filling affects just the figures that follow. Rectangles,
 * circles, lines and polygons share one figure type, and paint tells them apart by their corners,
 * outline and radius. Adding a figure or clearing takes a new painting number, which painting()
 * reports.
 */
#include "platform/drawing/Shape.h"

#include <cairo.h>

#include <numbers>

namespace platform::drawing {
namespace {

using base::geom::Point;
using base::geom::Rectangle;

void addRoundRect(const Rectangle& area, double radius, cairo_t* context) {
    // At most half the shorter side, or the arcs would overlap: a radius of 50 on 40 by 20 becomes
    // 10.
    const double r = std::min({radius, area.width / 2, area.height / 2});
    const double quarter = std::numbers::pi / 2;
    // Keeps Cairo from drawing a line from an earlier point to the first arc. The arcs themselves
    // are joined by straight edges.
    cairo_new_sub_path(context);
    cairo_arc(context, area.right() - r, area.top() + r, r, -quarter, 0);
    cairo_arc(context, area.right() - r, area.bottom() - r, r, 0, quarter);
    cairo_arc(context, area.left() + r, area.bottom() - r, r, quarter, 2 * quarter);
    cairo_arc(context, area.left() + r, area.top() + r, r, 2 * quarter, 3 * quarter);
    cairo_close_path(context);
}

Rectangle areaOf(const std::vector<Point>& corners) {
    // Needs at least one corner; the callers pass two or more.
    Point low = corners.front();
    Point high = low;
    for (const Point& p : corners) {
        low = {std::min(low.x, p.x), std::min(low.y, p.y)};
        high = {std::max(high.x, p.x), std::max(high.y, p.y)};
    }
    return Rectangle::between(low.x, low.y, high.x, high.y);
}

}  // namespace

void Shape::fill(std::uint32_t color, double fillAlpha) {
    // A plain colour is a gradient with a single stop. Assigning the whole filling also resets the
    // radius, so nothing of an earlier radial one remains.
    _filling = {.stops = {{color, fillAlpha, 0}}};
}

void Shape::fillLinear(std::vector<Stop> stops, const Point& from, const Point& to) {
    _filling = {.stops = std::move(stops), .from = from, .to = to};
}

void Shape::fillRadial(std::vector<Stop> stops, const Point& middle, double radius) {
    _filling = {.stops = std::move(stops), .from = middle, .to = middle, .radius = radius};
}

void Shape::drawRect(const Rectangle& area) {
    drawRoundRect(area, 0);
}

void Shape::drawRoundRect(const Rectangle& area, double radius) {
    if (!area.isEmpty()) add({_filling, area, std::max(radius, 0.0), {}});
}

void Shape::outlineRoundRect(const Rectangle& area, double radius, double thickness) {
    if (area.isEmpty()) return;
    // The stored area includes the outer half of the stroke, so that bounds() covers it; paint
    // takes it off again. A thickness of 4 around 100 by 50 is stored as 104 by 54.
    add({_filling, area.inflated(thickness / 2, thickness / 2), std::max(radius, 0.0), {}, thickness});
}

void Shape::drawCircle(const Point& middle, double radius) {
    // Corners with half the side as radius meet in a circle: 20 around 50, 50 is a square of 40 at
    // 30, 30.
    drawRoundRect({middle.x - radius, middle.y - radius, 2 * radius, 2 * radius}, radius);
}

void Shape::drawPolygon(const std::vector<Point>& corners) {
    if (corners.size() >= 3) add({_filling, areaOf(corners), 0, corners});
}

void Shape::drawLine(const Point& from, const Point& to, double thickness) {
    const double radius = thickness / 2;
    add({_filling, areaOf({from, to}).inflated(radius, radius), radius, {from, to}});
}

void Shape::clear() {
    // The current filling stays for the figures drawn next.
    _figures.clear();
    _painting = nextPainting();
}

void Shape::add(Figure figure) {
    _figures.push_back(std::move(figure));
    _painting = nextPainting();
}

Rectangle Shape::bounds() const {
    Rectangle all;
    for (const Figure& figure : _figures) all = all.united(figure.area);
    return all;
}

void Shape::paint(_cairo* context) {
    for (const auto& [filling, area, radius, corners, outline] : _figures) {
        cairo_pattern_t* pattern =
            filling.radius > 0
                ? cairo_pattern_create_radial(filling.from.x, filling.from.y, 0, filling.to.x, filling.to.y,
                                              filling.radius)
                : cairo_pattern_create_linear(filling.from.x, filling.from.y, filling.to.x, filling.to.y);
        for (const Stop& stop : filling.stops) {
            cairo_pattern_add_color_stop_rgba(pattern, stop.place, (stop.color >> 16 & 0xFF) / 255.0,
                                              (stop.color >> 8 & 0xFF) / 255.0, (stop.color & 0xFF) / 255.0,
                                              stop.alpha);
        }
        cairo_set_source(context, pattern);
        // The context holds a reference of its own, so the pattern lives on until the source
        // changes.
        cairo_pattern_destroy(pattern);

        // Comes first, since a line has a radius too. The path is empty after each stroke or fill,
        // so the first cairo_line_to just sets the starting point.
        if (!corners.empty()) {
            for (const Point& p : corners) cairo_line_to(context, p.x, p.y);
            if (corners.size() == 2) {
                cairo_set_line_width(context, 2 * radius);
                // Remains set for later outlines, where it doesn't show: a closed path has no
                // ends.
                cairo_set_line_cap(context, CAIRO_LINE_CAP_ROUND);
                cairo_stroke(context);
                continue;
            }
            cairo_close_path(context);
        } else if (outline > 0) {
            addRoundRect(area.inflated(-outline / 2, -outline / 2), radius, context);
            cairo_set_line_width(context, outline);
            cairo_stroke(context);
            continue;
        } else if (radius > 0) {
            addRoundRect(area, radius, context);
        } else {
            cairo_rectangle(context, area.x, area.y, area.width, area.height);
        }
        cairo_fill(context);
    }
}

}  // namespace platform::drawing
