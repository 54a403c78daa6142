/*
 * Draws one frame of a movie through a frame grabber that other sources may share. Size and pivot
 * are fixed at construction; the source keeps the frame's number, not its display, and asks the
 * grabber for it at each drawing.
 */
#include "zel/gpustage/texture/source/FrameSource.h"

#include <cmath>

#include "platform/drawing/VectorMovie.h"
#include "zel/gpustage/texture/MovieFrameGrabber.h"

namespace zel::gpustage::texture::source {

FrameSource::FrameSource(std::shared_ptr<MovieFrameGrabber> frameGrabber, int frame,
                         const std::optional<base::geom::Rectangle>& displayBounds)
    : _movieSource(std::move(frameGrabber)), _frame(frame) {
    // Given bounds spare the grabber a request here.
    const base::geom::Rectangle bounds =
        displayBounds ? *displayBounds : _movieSource->getFrameDisplay(frame)->bounds();
    // Each value is rounded up by itself: x -3.4 and width 10.2 give a pivot of 3 and a width of
    // 11.
    _width = std::ceil(bounds.width);
    _height = std::ceil(bounds.height);
    _pivotX = -std::ceil(bounds.x);
    _pivotY = -std::ceil(bounds.y);
}

void FrameSource::render(platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding,
                         double scale, bool rotated) {
    drawDisplay(*_movieSource->getFrameDisplay(_frame), std::nullopt, bitmap, clipBounds, padding, scale, rotated);
}

}  // namespace zel::gpustage::texture::source
