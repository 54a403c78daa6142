#pragma once
#include "base/geom/Matrix.h"
#include "base/geom/Rectangle.h"
#include "platform/drawing/ColorTransform.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"

namespace platform::drawing {
class Bitmap;
class DisplayObject;
}  // namespace platform::drawing

namespace zel::gpustage::texture::source {

// A source that draws itself, again whenever its page was released or lost: it must be able to as long as any texture
// made from it lives. A quality of 2 gives twice as many pixels for the same size; an allocator that has to shrink a
// texture lowers it for good.
class RenderSourceI : public TextureSourceI {
public:
    virtual void setQuality(double quality) { _quality = quality; }
    virtual double getQuality() const { return _quality; }
    virtual bool canRotate() const { return true; }

    // Draws into `clipBounds`, the place on the page with its padding, at `scale` pixels a unit. `rotated` stores the
    // image transposed: x runs down the page and y across it.
    virtual void render(platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding,
                        double scale, bool rotated);

protected:
    // Draws an object at its place on the page, or through a matrix of the source's own. Its filters grow with the
    // scale, as the room that was kept for them.
    void drawDisplay(platform::drawing::DisplayObject& display,
                     const std::optional<platform::drawing::ColorTransform>& colorTransform,
                     platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding,
                     double scale, bool rotated) const;
    static void drawDisplay(platform::drawing::DisplayObject& display,
                            const std::optional<platform::drawing::ColorTransform>& colorTransform,
                            platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds,
                            const base::geom::Matrix& matrix, double scale);

    // Takes the source's own coordinates to the page, the image's top-left corner just inside the padding.
    base::geom::Matrix placement(const base::geom::Rectangle& clipBounds, int padding, double scale,
                                 bool rotated) const;

private:
    double _quality = 1;
};

}  // namespace zel::gpustage::texture::source
