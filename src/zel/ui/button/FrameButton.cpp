/*
 * Draws a button as one frame of a movie. The frames are cached for a quad, which becomes the
 * button's display, while the movie is kept because its labels are searched at each change of
 * state.
 */
#include "zel/ui/button/FrameButton.h"

#include "platform/drawing/VectorMovie.h"
#include "zel/gpustage/s2d/Movie2d.h"
#include "zel/gpustage/texture/MovieCache.h"
#include "zel/gpustage/texture/MovieFrameGrabber.h"
#include "zel/helper/VecClipHelper.h"

namespace zel::ui::button {

namespace {

std::shared_ptr<gpustage::s2d::Movie2d> makeQuad(std::shared_ptr<gpustage::texture::TextureGroup> textureGroup,
                                                 const std::shared_ptr<platform::drawing::VectorMovie>& movie,
                                                 const std::optional<base::geom::Rectangle>& bounds) {
    const auto cache = std::make_shared<gpustage::texture::MovieCache>(
        base::create<gpustage::texture::MovieFrameGrabber>(movie), std::move(textureGroup), bounds);
    cache->cacheAllFrames();
    return base::create<gpustage::s2d::Movie2d>(cache, 1);
}

std::vector<std::string> labelsOf(int state) {
    switch (state) {
        case BaseButton::OVER_STATE:
            return {"over", "up"};
        case BaseButton::DOWN_STATE:
            return {"down", "over", "up"};
        case BaseButton::DISABLED_STATE:
            return {"disabled", "up"};
        default:
            return {"up"};
    }
}

}  // namespace

FrameButton::FrameButton(std::shared_ptr<gpustage::texture::TextureGroup> textureGroup,
                         std::shared_ptr<platform::drawing::VectorMovie> movie,
                         const std::optional<base::geom::Rectangle>& bounds)
    : FrameButton(makeQuad(std::move(textureGroup), movie, bounds), movie) {}

FrameButton::FrameButton(std::shared_ptr<gpustage::s2d::Movie2d> quad,
                         std::shared_ptr<platform::drawing::VectorMovie> movie)
    : BaseButton(quad), _quad(std::move(quad)), _movie(std::move(movie)) {}

void FrameButton::setState(int state) {
    BaseButton::setState(state);
    // Labels count frames from 1, the quad from 0.
    _quad->gotoAndStop(helper::VecClipHelper::getBestLabelFrame(*_movie, labelsOf(_currentState)) - 1);
}

}  // namespace zel::ui::button
