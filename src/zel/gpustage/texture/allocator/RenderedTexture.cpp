/*
 * Works out a run-time texture's size in pixels and draws it at its place on a page. rotateFlat()
 * must come before setupSubTexture(), which passes the rotation on, and render() needs the bounds
 * that setupSubTexture() stores.
 */
#include "zel/gpustage/texture/allocator/RenderedTexture.h"

#include <algorithm>
#include <cmath>

#include "platform/drawing/Bitmap.h"

namespace zel::gpustage::texture::allocator {

RenderedTexture::Size RenderedTexture::fit(source::RenderSourceI& source, double scale, double widthLimit,
                                           double heightLimit) {
    const auto pixels = [&](double units) { return std::max(1.0, std::ceil(units * scale * source.getQuality())); };
    const double width = pixels(source.getWidth());
    const double height = pixels(source.getHeight());
    // One factor for both sides keeps the proportions: 4000 by 1000 within 2000 by 2000 gives 0.5,
    // so 2000 by 500. The source's quality is lowered to match, and with it the render scale
    // returned.
    const double factor = std::min({1.0, widthLimit / width, heightLimit / height});
    if (factor < 1) source.setQuality(source.getQuality() * factor);
    return {std::max(1, static_cast<int>(width * factor)), std::max(1, static_cast<int>(height * factor)),
            scale * source.getQuality()};
}

void RenderedTexture::setupSubTexture(const base::geom::Rectangle& uvBounds, const base::geom::Rectangle& clipBounds) {
    _clipBounds = clipBounds;
    place(uvBounds, _rotated, _renderScale);
}

void RenderedTexture::render(platform::drawing::Bitmap& page) const {
    _renderSource->render(page, _clipBounds, PADDING, _renderScale, _rotated);
}

void RenderedTexture::rotateFlat() {
    // Only a texture higher than wide is turned, and only if its source can draw itself so; a
    // square stays.
    _rotated = getWidth() < getHeight() && _renderSource->canRotate();
}

}  // namespace zel::gpustage::texture::allocator
