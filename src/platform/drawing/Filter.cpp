/*
 * Applies the bitmap filters to premultiplied pixels and tells how far each may spread. Glows,
 * shadows and bevels share one path: shapeOf or reliefOf makes a blurred plane from the image's
 * alpha, a ramp turns its values into colours, and lay() joins these with the image. Blur and
 * colour matrix change the pixels directly. The reach functions use the same limits for blur,
 * passes and distance as the drawing, so a change to one side needs the same change on the other.
 */
#include "platform/drawing/Filter.h"

#include <numbers>

#include "platform/drawing/Bitmap.h"
#include "platform/drawing/BoxBlur.h"
#include "platform/drawing/Pixel.h"

namespace platform::drawing {
namespace {

using base::geom::Point;
using base::geom::Rectangle;

constexpr double MAX_BLUR = 255;
constexpr int MAX_PASSES = 15;
constexpr double MAX_DISTANCE = 1000;

// The colour to lay for each value of the blurred shape, premultiplied.
using Ramp = std::vector<std::uint32_t>;

enum class Where { INSIDE, OUTSIDE, EVERYWHERE };

// Any text but "inner" and "outer" counts as "full".
Where whereOf(const std::string& type) {
    if (type == "inner") return Where::INSIDE;
    return type == "outer" ? Where::OUTSIDE : Where::EVERYWHERE;
}

double within(double value, double low, double high) {
    return value >= low ? std::min(value, high) : low;  // what is no number is `low`
}

// Packs a straight, not yet premultiplied colour: an alpha of 0.5 gives 128 in the top byte, and
// bits above 0xFFFFFF in the colour are dropped.
std::uint32_t argb(std::uint32_t color, double alpha) {
    return std::uint32_t(within(alpha, 0, 1) * 255 + 0.5) << 24 | (color & 0xFFFFFF);
}

// With y pointing down, growing angles turn clockwise: distance 4 at 45 degrees gives about (2.83,
// 2.83). A negative distance goes the opposite way.
Point offsetOf(double distance, double angle) {
    const double radians = std::isfinite(angle) ? angle * std::numbers::pi / 180 : 0;
    const double length = within(distance, -MAX_DISTANCE, MAX_DISTANCE);
    return {std::cos(radians) * length, std::sin(radians) * length};
}

template <class F>
double strengthOf(const F& filter) {
    return within(filter.strength, 0, 255);
}

template <class F>
void blur(Plane& plane, const F& filter) {
    boxBlur(plane, within(filter.blurX, 0, MAX_BLUR), within(filter.blurY, 0, MAX_BLUR),
            std::clamp(filter.quality, 0, MAX_PASSES));
}

// The alpha of an image, moved and blurred, from 0 to 255.
template <class F>
Plane shapeOf(const Bitmap& image, const Point& offset, const F& filter) {
    Plane plane(image.width(), image.height());
    // A fractional offset is shared among four neighbouring whole ones. For x = 2.83, column
    // offset 2 gets 0.17 and 3 gets 0.83; for -2.83, floor gives -3 with 0.83 and -2 with 0.17.
    // The four shares add up to 1.
    const int left = int(std::floor(offset.x));
    const int top = int(std::floor(offset.y));
    const float shareX = float(offset.x - left);
    const float shareY = float(offset.y - top);
    const auto add = [&](int dx, int dy, float share) {
        if (share == 0) return;
        // Clips to where both source and target exist: an offset of 3 fills columns from 3 on, one
        // of -3 stops 3 before the end, and one beyond the width fills none.
        const int from = std::max(dx, 0);
        const int to = std::min(plane.width, plane.width + dx);
        for (int y = std::max(dy, 0); y < std::min(plane.height, plane.height + dy); ++y) {
            const std::uint32_t* source = image.row(y - dy);
            float* row = plane.row(y);
            for (int x = from; x < to; ++x) row[x] += share * float(int(pixel::alpha(source[x - dx])));
        }
    };
    add(left, top, (1 - shareX) * (1 - shareY));
    add(left + 1, top, shareX * (1 - shareY));
    add(left, top + 1, (1 - shareX) * shareY);
    add(left + 1, top + 1, shareX * shareY);
    blur(plane, filter);
    return plane;
}

Ramp plainRamp(std::uint32_t color, double alpha) {
    Ramp ramp(256);
    const std::uint32_t full = pixel::premultiply(argb(color, alpha));
    // Entry 0 is transparent and entry 255 the full colour.
    for (std::uint32_t i = 0; i < 256; ++i) ramp[i] = pixel::scale(full, i);
    return ramp;
}

// `size` colours along the run; colours without an alpha or a place are left out.
Ramp gradientRamp(const GradientGlowFilter& filter, std::size_t size) {
    const std::size_t count = std::min({filter.colors.size(), filter.alphas.size(), filter.ratios.size()});
    Ramp ramp(size);
    if (count == 0) return ramp;
    const auto colorAt = [&](std::size_t i) { return pixel::premultiply(argb(filter.colors[i], filter.alphas[i])); };
    std::size_t next = 0;
    for (std::size_t i = 0; i < size; ++i) {
        // Spreads the places over 0 to 255 whatever the size, which must be above 1. The ratio
        // only grows, so `next` never has to go back.
        const double ratio = 255.0 * double(i) / double(size - 1);
        while (next < count && filter.ratios[next] <= ratio) ++next;
        // Before the first place and from the last one on, the end colours hold.
        if (next == 0 || next == count) {
            ramp[i] = colorAt(next == 0 ? 0 : count - 1);
            continue;
        }
        const double start = filter.ratios[next - 1];
        // The place before is at most `ratio` and the next one above it, so the divisor is never
        // 0, even with equal places. Between 100 and 200, a ratio of 150 gives 128 to the later
        // colour and 127 to the earlier.
        const auto share = std::uint32_t(255 * (ratio - start) / (filter.ratios[next] - start) + 0.5);
        ramp[i] = pixel::scale(colorAt(next - 1), 255 - share) + pixel::scale(colorAt(next), share);
    }
    return ramp;
}

// Lays the ramp's colours over, under or within the image: value x scale + base, from 0 on, is the place on the ramp.
// A knocked out image leaves only the effect.
void lay(Bitmap& image, const Plane& shape, const Ramp& ramp, double scale, double base, Where where, bool knockout) {
    const float last = float(ramp.size() - 1);
    const float factor = float(scale);
    const float start = float(base) + 0.5F;
    for (int y = 0; y < image.height(); ++y) {
        std::uint32_t* pixels = image.row(y);
        const float* values = shape.row(y);
        for (int x = 0; x < image.width(); ++x) {
            // Clamped before the cast, so that a high strength ends at the ramp's last colour:
            // strength 2 takes 100 to 200, but 200 to 255.
            const float place = std::clamp(values[x] * factor + start, 0.0F, last);
            const std::uint32_t color = ramp[std::size_t(int(place))];
            // With knockout the source must go even where the effect has no colour.
            if (color == 0 && !knockout) continue;
            const std::uint32_t source = pixels[x];
            const std::uint32_t cover = pixel::alpha(source);
            switch (where) {
                case Where::OUTSIDE:
                    pixels[x] = pixel::scale(color, 255 - cover) + (knockout ? 0 : source);
                    break;
                case Where::INSIDE:
                    pixels[x] =
                        pixel::scale(color, cover) + (knockout ? 0 : pixel::scale(source, 255 - pixel::alpha(color)));
                    break;
                case Where::EVERYWHERE:
                    pixels[x] = knockout ? color : pixel::over(color, source);
                    break;
            }
        }
    }
}

// The light that falls on a raised shape: its blurred edges towards the light from 0 up, those in the shade down.
template <class F>
Plane reliefOf(const Bitmap& image, const F& filter) {
    // Subtracts the shape moved along the offset from the shape moved against it. Where both are
    // fully covered they cancel to 0, so only the edges remain, within -255 to 255.
    const Point offset = offsetOf(filter.distance, filter.angle);
    Plane light = shapeOf(image, {-offset.x, -offset.y}, filter);
    const Plane shade = shapeOf(image, offset, filter);
    for (std::size_t i = 0; i < light.values.size(); ++i) light.values[i] -= shade.values[i];
    return light;
}

void apply(const BlurFilter& filter, Bitmap& image) {
    Plane plane(image.width(), image.height(), 4);
    float* value = plane.values.data();
    for (const std::uint32_t pixel : image) {
        // Premultiplied components are blurred as they are, so transparent pixels bring in no
        // colour of their own. The loop below packs them in the same order.
        for (int shift = 0; shift < 32; shift += 8) *value++ = float(int(pixel >> shift & 0xFF));
    }
    blur(plane, filter);
    value = plane.values.data();
    for (std::uint32_t& pixel : image) {
        pixel = 0;
        for (int shift = 0; shift < 32; shift += 8) pixel |= std::uint32_t(int(*value++ + 0.5F)) << shift;
    }
}

void apply(const GlowFilter& filter, Bitmap& image) {
    const Plane shape = shapeOf(image, {}, filter);
    const Ramp ramp = plainRamp(filter.color, filter.alpha);
    if (filter.inner) {
        // Turns the shape round, so that the glow is strongest where the blurred alpha is low: at
        // strength 2, a value of 255 gives place 0 and 200 gives 110.
        lay(image, shape, ramp, -strengthOf(filter), 255 * strengthOf(filter), Where::INSIDE, filter.knockout);
    } else {
        lay(image, shape, ramp, strengthOf(filter), 0, Where::OUTSIDE, filter.knockout);
    }
}

void apply(const DropShadowFilter& filter, Bitmap& image) {
    const Plane shape = shapeOf(image, offsetOf(filter.distance, filter.angle), filter);
    const Ramp ramp = plainRamp(filter.color, filter.alpha);
    if (filter.inner) {
        lay(image, shape, ramp, -strengthOf(filter), 255 * strengthOf(filter), Where::INSIDE,
            filter.knockout || filter.hideObject);
    } else {
        // With the object hidden, its shadow shows whole, also where the object stood. Knockout
        // instead keeps that area cut out.
        const bool isAlone = filter.hideObject && !filter.knockout;
        lay(image, shape, ramp, strengthOf(filter), 0, isAlone ? Where::EVERYWHERE : Where::OUTSIDE,
            filter.knockout || filter.hideObject);
    }
}

void apply(const BevelFilter& filter, Bitmap& image) {
    Ramp ramp = plainRamp(filter.shadowColor, filter.shadowAlpha);
    // Joins two ramps into 511 colours: full shadow at 0, nothing at 255, full highlight at 510.
    // The highlight's own transparent entry is left out so that the middle occurs once. The base
    // of 255 puts a relief of 0 there.
    std::reverse(ramp.begin(), ramp.end());
    const Ramp highlight = plainRamp(filter.highlightColor, filter.highlightAlpha);
    ramp.insert(ramp.end(), highlight.begin() + 1, highlight.end());
    lay(image, reliefOf(image, filter), ramp, strengthOf(filter), 255, whereOf(filter.type), filter.knockout);
}

void apply(const GradientGlowFilter& filter, Bitmap& image) {
    const Plane shape = shapeOf(image, offsetOf(filter.distance, filter.angle), filter);
    const Ramp ramp = gradientRamp(filter, 256);
    const Where where = whereOf(filter.type);
    const bool isInner = where == Where::INSIDE;
    lay(image, shape, ramp, isInner ? -strengthOf(filter) : strengthOf(filter), isInner ? 255 * strengthOf(filter) : 0,
        where, filter.knockout);
}

void apply(const GradientBevelFilter& filter, Bitmap& image) {
    // As with the plain bevel, 511 places cover a relief from -255 to 255; flat parts take the
    // colour at ratio 127.5.
    lay(image, reliefOf(image, filter), gradientRamp(filter, 511), strengthOf(filter), 255, whereOf(filter.type),
        filter.knockout);
}

void apply(const ColorMatrixFilter& filter, Bitmap& image) {
    const auto& m = filter.matrix;
    for (std::uint32_t& pixel : image) {
        const pixel::Components c = pixel::components(pixel);
        // `i` is where a row of five starts. Empty pixels aren't skipped, so an alpha offset can
        // make them visible.
        const auto row = [&](std::size_t i) {
            return m[i] * c.red + m[i + 1] * c.green + m[i + 2] * c.blue + m[i + 3] * c.alpha + m[i + 4];
        };
        pixel = pixel::fromComponents({row(0), row(5), row(10), row(15)});
    }
}

// How far the passes of a blur spread, in whole pixels.
double spread(double blur, int quality) {
    // Each pass widens the shape by half of what the box exceeds 1: a blur of 6 with 3 passes
    // gives 2.5 x 3 = 7.5, rounded up to 8.
    return std::ceil(std::max(within(blur, 0, MAX_BLUR) - 1, 0.0) / 2 * std::clamp(quality, 0, MAX_PASSES));
}

template <class F>
Rectangle blurredReach(const F& filter, const Rectangle& area) {
    return area.inflated(spread(filter.blurX, filter.quality), spread(filter.blurY, filter.quality));
}

template <class F>
Rectangle movedReach(const F& filter, const Rectangle& area, double sign = 1) {
    const Point offset = offsetOf(filter.distance, filter.angle) * sign;
    const Rectangle blurred = blurredReach(filter, area);
    // The unmoved area stays included, because the object itself may still show.
    return area.united({blurred.x + offset.x, blurred.y + offset.y, blurred.width, blurred.height});
}

struct Reach {
    const Rectangle& area;

    Rectangle operator()(const BlurFilter& filter) const { return blurredReach(filter, area); }
    Rectangle operator()(const GlowFilter& filter) const { return blurredReach(filter, area); }
    Rectangle operator()(const DropShadowFilter& filter) const { return movedReach(filter, area); }
    Rectangle operator()(const BevelFilter& filter) const {
        // The relief is made from shapes moved both ways, so both sides count.
        return movedReach(filter, area).united(movedReach(filter, area, -1));
    }
    Rectangle operator()(const GradientGlowFilter& filter) const { return movedReach(filter, area); }
    // Needs its own overload: the one for the base type would accept this filter too and count
    // only one direction.
    Rectangle operator()(const GradientBevelFilter& filter) const {
        return movedReach(filter, area).united(movedReach(filter, area, -1));
    }
    Rectangle operator()(const ColorMatrixFilter&) const { return area; }
};

}  // namespace

void applyFilter(const Filter& filter, Bitmap& image) {
    std::visit([&](const auto& kind) { apply(kind, image); }, filter);
}

Rectangle reachOf(const Filter& filter, const Rectangle& area) {
    // An empty area stays empty; inflating it would claim room for an effect of nothing.
    return area.isEmpty() ? area : std::visit(Reach{area}, filter);
}

}  // namespace platform::drawing
