/*
 * Paints display objects on a Cairo context, directly where that is enough and otherwise by way of
 * a layer of pixels. drawPlaced applies an object's matrix and hands over to drawHere, which
 * paints a plain object straight on the context. One with filters, a mask, a colour transform or
 * partial alpha is painted into a layer, changed there and then laid over the target. Areas on
 * that path are in the target's pixels, and a layer's own pixels start at its area's top-left
 * corner.
 */
#include "platform/drawing/Rasteriser.h"

#include "platform/drawing/Canvas.h"
#include "platform/drawing/DisplayContainer.h"

namespace platform::drawing {
namespace {

using base::geom::Matrix;
using base::geom::Rectangle;

// Whole pixels around `area`; what is no number covers nothing.
Rectangle wholePixels(const Rectangle& area) {
    if (area.isEmpty()) return {};
    return Rectangle::between(std::floor(area.left()), std::floor(area.top()), std::ceil(area.right()),
                              std::ceil(area.bottom()));
}

Matrix currentMatrix(cairo_t* context) {
    cairo_matrix_t matrix;
    cairo_get_matrix(context, &matrix);
    return fromCairo(matrix);
}

// What may still be drawn on, in pixels.
Rectangle clipOf(cairo_t* context) {
    double left = 0, top = 0, right = 0, bottom = 0;
    cairo_save(context);
    // Cairo gives the extents in user coordinates; under the identity matrix these are pixels.
    cairo_identity_matrix(context);
    cairo_clip_extents(context, &left, &top, &right, &bottom);
    cairo_restore(context);
    return Rectangle::between(left, top, right, bottom);
}

// The pixels that an object may touch, with the filters of all that is in it, but without its own.
Rectangle inkOf(const DisplayObject& object, const Matrix& toPixels) {
    const auto* container = dynamic_cast<const DisplayContainer*>(&object);
    if (!container) {
        const Rectangle bounds = object.bounds();
        // One pixel more on each side leaves room for antialiased edges.
        return bounds.isEmpty() ? Rectangle{} : toPixels.transformBounds(bounds).inflated(1, 1);
    }
    Rectangle ink;
    for (std::size_t i = 0; i < container->numChildren(); ++i) {
        const DisplayObject& child = *container->childAt(i);
        // The same children that drawPlaced leaves out.
        if (!child.visible || child.isMask()) continue;
        Rectangle area = inkOf(child, child.matrix().then(toPixels));
        for (const Filter& filter : child.filters) area = reachOf(filter, area);
        ink = ink.united(area);
    }
    return ink;
}

Matrix toRoot(const DisplayObject& object) {
    Matrix matrix = object.matrix();
    for (const DisplayObject* at = object.parent(); at; at = at->parent()) matrix.concat(at->matrix());
    return matrix;
}

// From the mask's coordinates to those of what it masks.
Matrix maskPlace(const DisplayObject& mask, const DisplayObject& masked) {
    // A mask without a parent is placed as if it stood beside the masked object, in the same
    // parent. Otherwise both are taken up to their roots, and the inverse leads back into the
    // masked object's coordinates.
    const Matrix place =
        mask.parent() || !masked.parent() ? toRoot(mask) : mask.matrix().then(toRoot(*masked.parent()));
    return place.then(toRoot(masked).inverted());
}

// A part of the target's pixels, drawn apart so that it can be changed before it is laid over the target.
class Layer {
public:
    Layer(const Rectangle& area, cairo_t* target)
        : _area(area), _bitmap(int(area.width), int(area.height)), _canvas(_bitmap) {
        cairo_set_antialias(_canvas.context(), cairo_get_antialias(target));
    }

    Bitmap& bitmap() { return _bitmap; }

    cairo_t* contextFor(Matrix toPixels) {
        // For an area at 10, 20 the target's pixel 10, 20 becomes the layer's pixel 0, 0.
        toPixels.translate(-_area.x, -_area.y);
        const cairo_matrix_t matrix = toCairo(toPixels);
        cairo_set_matrix(_canvas.context(), &matrix);
        return _canvas.context();
    }

    // The pixels may have been changed behind Cairo's back.
    void layOver(cairo_t* target, cairo_operator_t how, double alpha) {
        cairo_surface_flush(_canvas.surface());
        cairo_surface_mark_dirty(_canvas.surface());
        cairo_save(target);
        cairo_identity_matrix(target);
        cairo_set_operator(target, how);
        cairo_set_source_surface(target, _canvas.surface(), _area.x, _area.y);
        // The layer is laid on whole pixels at its own size, so nearest copies them without blur.
        cairo_pattern_set_filter(cairo_get_source(target), CAIRO_FILTER_NEAREST);
        cairo_paint_with_alpha(target, alpha);
        cairo_restore(target);
    }

private:
    Rectangle _area;
    // Declared before the canvas, which is built on it.
    Bitmap _bitmap;
    Canvas _canvas;
};

void applyMask(const DisplayObject& object, const Matrix& toPixels, const Rectangle& area, Layer& layer,
               cairo_t* target) {
    Layer mask({0, 0, area.width, area.height}, target);  // over the layer, wherever that stands
    Matrix place = maskPlace(*object.mask(), object).then(toPixels);
    place.translate(-area.x, -area.y);
    // Through drawHere, since drawPlaced skips masks.
    if (isDrawable(place)) drawHere(*object.mask(), mask.contextFor(place));
    // DEST_IN multiplies the layer by the mask's alpha: under a half opaque mask, half of the
    // object's opacity stays. The matrix given here has no effect, as layOver sets the identity.
    mask.layOver(layer.contextFor({}), CAIRO_OPERATOR_DEST_IN, 1);
}

}  // namespace

void drawHere(DisplayObject& object, cairo_t* context) {
    // Written as a negation so that a NaN alpha draws nothing either.
    if (!(object.alpha > 0)) return;
    const bool isPlain =
        object.alpha >= 1 && object.filters.empty() && !object.mask() && object.colorTransform == ColorTransform{};
    if (isPlain) {
        cairo_save(context);
        object.paint(context);
        cairo_restore(context);
        return;
    }

    const Matrix toPixels = currentMatrix(context);
    const Rectangle ink = inkOf(object, toPixels);
    // What lies outside may reach into view through the filters, shadows also from afar.
    Rectangle result = ink;
    Rectangle view = clipOf(context);
    for (const Filter& filter : object.filters) {
        result = reachOf(filter, result);
        // The reach of a single pixel tells how far the filter carries: from -5 to 6 makes 5. The
        // largest distance counts for all four sides, because a shadow that falls to the right
        // comes from pixels on the left. Several filters add up: 5 and 3 widen the view by 8.
        const Rectangle reach = reachOf(filter, {0, 0, 1, 1});
        const double far = std::max({-reach.left(), -reach.top(), reach.right() - 1, reach.bottom() - 1});
        view = view.inflated(far, far);
    }
    const Rectangle area = wholePixels(result.intersection(view));
    if (area.isEmpty()) return;

    Layer layer(area, context);
    object.paint(layer.contextFor(toPixels));
    // Filters go first, so the colour transform also changes what they add and the mask cuts it.
    // Alpha waits until the layer is laid over the target: it fades the object as a whole, and
    // overlapping parts don't show through each other.
    for (const Filter& filter : object.filters) applyFilter(filter, layer.bitmap());
    object.colorTransform.apply(layer.bitmap());
    if (object.mask()) applyMask(object, toPixels, area, layer, context);
    layer.layOver(context, CAIRO_OPERATOR_OVER, std::min(object.alpha, 1.0));
}

void drawPlaced(DisplayObject& object, cairo_t* context) {
    if (!object.visible || object.isMask()) return;
    const Matrix matrix = object.matrix();
    // Checked before cairo_transform, because a matrix that can't be inverted puts a Cairo context
    // into a lasting error state.
    if (!isDrawable(matrix)) return;
    const cairo_matrix_t place = toCairo(matrix);
    cairo_save(context);
    cairo_transform(context, &place);
    drawHere(object, context);
    cairo_restore(context);
}

void drawPixels(const Bitmap& bitmap, bool smoothing, cairo_t* context) {
    if (bitmap.width() == 0 || bitmap.height() == 0) return;
    // Cairo only reads a source.
    auto* pixels = reinterpret_cast<unsigned char*>(const_cast<std::uint32_t*>(bitmap.pixels()));
    cairo_surface_t* surface = cairo_image_surface_create_for_data(pixels, CAIRO_FORMAT_ARGB32, bitmap.width(),
                                                                   bitmap.height(), bitmap.width() * 4);
    cairo_set_source_surface(context, surface, 0, 0);
    cairo_pattern_t* pattern = cairo_get_source(context);
    // Follows the context's antialiasing, which a layer copies from its target, so a bitmap is
    // sampled alike inside and outside of a layer.
    const bool isSmooth = smoothing && cairo_get_antialias(context) != CAIRO_ANTIALIAS_NONE;
    cairo_pattern_set_filter(pattern, isSmooth ? CAIRO_FILTER_GOOD : CAIRO_FILTER_NEAREST);
    cairo_pattern_set_extend(pattern, CAIRO_EXTEND_PAD);  // edges stay opaque when drawn larger
    cairo_rectangle(context, 0, 0, bitmap.width(), bitmap.height());
    cairo_fill(context);
    // Another source makes the context let go of the surface before it is finished; the pixels
    // belong to the bitmap and may not outlive this call.
    cairo_set_source_rgba(context, 0, 0, 0, 0);
    cairo_surface_finish(surface);
    cairo_surface_destroy(surface);
}

}  // namespace platform::drawing
