/*
 * Fills and draws into a bitmap, by hand for plain fills and through cairo for the rest. Areas of
 * the target are first widened to whole pixels and kept inside it; paintWith() then sets
 * smoothing, clip and matrix before it runs the paint it was given. A colour transform works on
 * finished pixels, so it is applied to a layer or a copy, which is then drawn in a second pass.
 */
#include "platform/drawing/Bitmap.h"

#include "platform/drawing/Canvas.h"
#include "platform/drawing/Pixel.h"
#include "platform/drawing/Rasteriser.h"

namespace platform::drawing {
namespace {

using base::geom::Matrix;
using base::geom::Rectangle;

// The whole pixels that an area covers at least in part, within the bitmap.
Rectangle pixelsOf(const Rectangle& area, const Bitmap& bitmap) {
    const Rectangle inside = area.intersection(bitmap.rectangle());
    // An area from 1.2 to 3.5 becomes 1 to 4. The bitmap's sides are whole, so rounding outwards
    // can't leave it.
    return Rectangle::between(std::floor(inside.left()), std::floor(inside.top()), std::ceil(inside.right()),
                              std::ceil(inside.bottom()));
}

template <class Paint>
void paintWith(Bitmap& target, const Matrix& matrix, const Rectangle& clip, bool smoothing, Paint paint) {
    if (clip.isEmpty() || !isDrawable(matrix)) return;
    const Canvas canvas(target);
    cairo_t* context = canvas.context();
    cairo_set_antialias(context, smoothing ? CAIRO_ANTIALIAS_DEFAULT : CAIRO_ANTIALIAS_NONE);
    // Clipped before the matrix is set, because the clip is in pixels of the target and would else
    // be transformed too.
    cairo_rectangle(context, clip.x, clip.y, clip.width, clip.height);
    cairo_clip(context);
    const cairo_matrix_t place = toCairo(matrix);
    cairo_set_matrix(context, &place);
    paint(context);
}

}  // namespace

// Negative sides count as 0. The pixels take their number from the two members before them, so the
// order in the class matters. The allocator's memory is zero already, which is transparent.
Bitmap::Bitmap(int width, int height)
    : _width(std::max(width, 0)), _height(std::max(height, 0)), _pixels(std::size_t(_width) * std::size_t(_height)) {}

void Bitmap::fillRect(const Rectangle& area, std::uint32_t color) {
    const Rectangle filled = pixelsOf(area, *this);
    const std::uint32_t pixel = pixel::premultiply(color);
    for (int y = int(filled.top()); y < int(filled.bottom()); ++y) {
        std::fill_n(row(y) + int(filled.x), int(filled.width), pixel);
    }
}

void Bitmap::draw(DisplayObject& object, const DrawOptions& options) {
    const Rectangle clip = pixelsOf(options.clip.value_or(rectangle()), *this);
    if (clip.isEmpty()) return;

    // An image that is stored on its side is drawn upright first: its shadows must fall where they fall on the others.
    const bool isOnItsSide = options.matrix.a == 0 && options.matrix.d == 0;
    if (!isOnItsSide && !options.colorTransform) {
        paintWith(*this, options.matrix, clip, options.smoothing, [&](cairo_t* context) { drawHere(object, context); });
        return;
    }
    // Swaps x and y, and undoes itself when applied twice. A clip at (10, 20) of 30 by 40 becomes
    // a layer of 40 by 30 for (20, 10). The target's pixel (12, 25) is drawn at (5, 2) there, and
    // `back` takes it to (2, 5) and on to (12, 25).
    const Matrix turn = isOnItsSide ? Matrix{0, 1, 1, 0, 0, 0} : Matrix{};
    const Rectangle upright = turn.transformBounds(clip);
    Bitmap layer(int(upright.width), int(upright.height));
    Matrix matrix = options.matrix.then(turn);
    matrix.translate(-upright.x, -upright.y);
    paintWith(layer, matrix, layer.rectangle(), options.smoothing,
              [&](cairo_t* context) { drawHere(object, context); });
    // Done on the layer, so what already lies in the target keeps its colours.
    if (options.colorTransform) options.colorTransform->apply(layer);
    Matrix back = turn;
    back.translate(clip.x, clip.y);
    // The layer's pixels fall exactly on the target's, so there is nothing to smooth.
    drawBitmap(layer, {.matrix = back, .clip = clip, .smoothing = false});
}

void Bitmap::drawBitmap(const Bitmap& source, const DrawOptions& options) {
    if (options.colorTransform) {
        // A copy, as the source must not change. The second call carries no transform and so goes
        // straight to painting.
        Bitmap tinted = source;
        options.colorTransform->apply(tinted);
        DrawOptions rest = options;
        rest.colorTransform.reset();
        drawBitmap(tinted, rest);
        return;
    }
    paintWith(*this, options.matrix, pixelsOf(options.clip.value_or(rectangle()), *this), options.smoothing,
              [&](cairo_t* context) { drawPixels(source, true, context); });
}

}  // namespace platform::drawing
