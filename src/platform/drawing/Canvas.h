#pragma once
#include <cairo.h>

#include "base/geom/Matrix.h"
#include "platform/drawing/Bitmap.h"

namespace platform::drawing {

// A Cairo context that draws into a bitmap, for as long as it stands.
class Canvas {
public:
    explicit Canvas(Bitmap& bitmap)
        : _surface(cairo_image_surface_create_for_data(reinterpret_cast<unsigned char*>(bitmap.pixels()),
                                                       CAIRO_FORMAT_ARGB32, bitmap.width(), bitmap.height(),
                                                       bitmap.width() * 4)),
          _context(cairo_create(_surface)) {}
    Canvas(const Canvas&) = delete;
    Canvas& operator=(const Canvas&) = delete;
    ~Canvas() {
        cairo_destroy(_context);
        cairo_surface_finish(_surface);
        cairo_surface_destroy(_surface);
    }

    cairo_t* context() const { return _context; }
    cairo_surface_t* surface() const { return _surface; }

private:
    cairo_surface_t* _surface;
    cairo_t* _context;
};

// `color` is 0xRRGGBB.
inline void setColor(cairo_t* context, std::uint32_t color) {
    cairo_set_source_rgb(context, (color >> 16 & 255) / 255.0, (color >> 8 & 255) / 255.0, (color & 255) / 255.0);
}

inline cairo_matrix_t toCairo(const base::geom::Matrix& m) {
    return {m.a, m.b, m.c, m.d, m.tx, m.ty};
}

inline base::geom::Matrix fromCairo(const cairo_matrix_t& m) {
    return {m.xx, m.yx, m.xy, m.yy, m.x0, m.y0};
}

// Cairo gives up a context for good that is once given a matrix without a way back.
inline bool isDrawable(const base::geom::Matrix& m) {
    const double determinant = m.determinant();
    return determinant != 0 && std::isfinite(determinant) && std::isfinite(m.tx) && std::isfinite(m.ty);
}

}  // namespace platform::drawing
