/*
 * Holds one frame of a movie as a texture source that can be drawn again on demand. Size and pivot
 * are stored in the object, so the getters answer without asking the grabber, which is shared and
 * so stays alive for later renders.
 */
#pragma once
#include <memory>

#include "zel/gpustage/texture/source/RenderSourceI.h"

namespace zel::gpustage::texture {
class MovieFrameGrabber;
}

namespace zel::gpustage::texture::source {

// One frame of a vector movie, cut to whole units.
class FrameSource : public RenderSourceI {
public:
    // Without bounds, those of that frame.
    FrameSource(std::shared_ptr<MovieFrameGrabber> frameGrabber, int frame,
                const std::optional<base::geom::Rectangle>& displayBounds = std::nullopt);

    double getWidth() const override { return _width; }
    double getHeight() const override { return _height; }
    double getPivotX() const override { return _pivotX; }
    double getPivotY() const override { return _pivotY; }
    // Size and pivot stay as they are, whatever the bounds of the new frame.
    void setFrame(int frame) { _frame = frame; }
    void render(platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding, double scale,
                bool rotated) override;

private:
    std::shared_ptr<MovieFrameGrabber> _movieSource;
    int _frame;
    double _width;
    double _height;
    double _pivotX;
    double _pivotY;
};

}  // namespace zel::gpustage::texture::source
