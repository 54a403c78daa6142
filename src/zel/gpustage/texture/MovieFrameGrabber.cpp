#include "zel/gpustage/texture/MovieFrameGrabber.h"

#include "platform/drawing/VectorMovie.h"
#include "zel/helper/VecClipHelper.h"

namespace zel::gpustage::texture {

MovieFrameGrabber::MovieFrameGrabber(std::shared_ptr<VectorMovie> vecClip, int frameSkip)
    : _vecClip(std::move(vecClip)),
      _frameSkip(std::max(frameSkip, 1)),
      _frameCount(_vecClip->framesLoaded() / _frameSkip) {}

void MovieFrameGrabber::reset() {
    helper::VecClipHelper::deepReset(*_vecClip);
    postMovieReset(*_vecClip);
}

const std::shared_ptr<MovieFrameGrabber::VectorMovie>& MovieFrameGrabber::getFrameDisplay(int frame) {
    reset();
    helper::VecClipHelper::deepSkipToFrame(*_vecClip, frame * _frameSkip);
    return _vecClip;
}

}  // namespace zel::gpustage::texture
