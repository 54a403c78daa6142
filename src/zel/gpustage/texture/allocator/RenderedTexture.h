#pragma once
#include <memory>

#include "base/geom/Rectangle.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/source/RenderSourceI.h"

namespace platform::drawing {
class Bitmap;
}

namespace zel::gpustage::texture::allocator {

// A texture that its source draws, again whenever its page is made anew.
class RenderedTexture : public CoreTexture {
public:
    static constexpr int PADDING = 2;  // on every side: filtering must not reach the neighbours

    // In pixels, at `scale` times the source's quality, which is lowered for good where it would exceed the limits.
    struct Size {
        int width;
        int height;
        double scale;  // a unit of the source
    };
    static Size fit(source::RenderSourceI& source, double scale, double widthLimit, double heightLimit);

    RenderedTexture(std::shared_ptr<source::RenderSourceI> source, Size size)
        : CoreTexture(source, size.width, size.height, NATIVE),
          _renderSource(std::move(source)),
          _renderScale(size.scale) {}

    // `clipBounds` is the place on the page with its padding.
    void setupSubTexture(const base::geom::Rectangle& uvBounds, const base::geom::Rectangle& clipBounds);
    void render(platform::drawing::Bitmap& page) const;

    // Laid on its side when that saves room.
    void rotateFlat();
    bool isRotated() const { return _rotated; }
    int getRotatedWidth() const { return _rotated ? getHeight() : getWidth(); }
    int getRotatedHeight() const { return _rotated ? getWidth() : getHeight(); }
    int getArea() const { return getWidth() * getHeight(); }

private:
    std::shared_ptr<source::RenderSourceI> _renderSource;
    base::geom::Rectangle _clipBounds;
    double _renderScale;
    bool _rotated = false;
};

}  // namespace zel::gpustage::texture::allocator
