/*
 * Makes a shared bitmap a display object whose bounds are the bitmap's own rectangle.
 */
#pragma once
#include "platform/drawing/Bitmap.h"
#include "platform/drawing/DisplayObject.h"

namespace platform::drawing {

// Shows a bitmap, which others may show too.
class Picture : public DisplayObject {
public:
    explicit Picture(std::shared_ptr<Bitmap> bitmap, bool smoothing = true)
        : _bitmap(std::move(bitmap)), _smoothing(smoothing) {}

    const std::shared_ptr<Bitmap>& bitmap() const { return _bitmap; }
    base::geom::Rectangle bounds() const override { return _bitmap->rectangle(); }
    void paint(_cairo* context) override;

private:
    // Shared with other holders, and read without a check by the bounds and the painting, so it
    // must not be null.
    std::shared_ptr<Bitmap> _bitmap;
    bool _smoothing;
};

}  // namespace platform::drawing
