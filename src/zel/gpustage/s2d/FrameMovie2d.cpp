/*
 * Plays the pictures of an atlas movie and adds a pause at the end of a loop. The base's
 * nextFrame() calls wrap(), which either jumps to 0 or starts the pause; tick() then counts the
 * pause down before it makes the jump itself. A jump through gotoAndPlay() or gotoAndStop() drops
 * a pause that is under way.
 */
#include "zel/gpustage/s2d/FrameMovie2d.h"

#include "zel/gpustage/texture/allocator/atlas/animation/FrameMovie.h"

namespace zel::gpustage::s2d {

FrameMovie2d::FrameMovie2d(Record movie, bool loop, double lastFramePauseSeconds, double fpsOverride,
                           bool resetNonLoopingAnimationBackToFirstFrame)
    : FilmQuad2d(static_cast<double>(movie->fps) / movie->frameSkip, loop),
      _movie(std::move(movie)),
      _lastFramePauseSeconds(lastFramePauseSeconds),
      _resetNonLoopingAnimationBackToFirstFrame(resetNonLoopingAnimationBackToFirstFrame) {
    // An override counts pictures of the atlas, as it is not divided by the skip, and loses its
    // fraction: 12.5 becomes 12.
    if (fpsOverride > 0) setFps(static_cast<int>(fpsOverride));
}

int FrameMovie2d::getFrameCount() const {
    return static_cast<int>(_movie->frames.size());
}

std::shared_ptr<texture::CoreTexture> FrameMovie2d::frameTexture(int frame) {
    return _movie->frames[static_cast<std::size_t>(frame)];
}

void FrameMovie2d::gotoAndPlay(int frame) {
    _pause.reset();
    // Whole division: with a skip of 3, the source's frames 6, 7 and 8 all lead to picture 2.
    FilmQuad2d::gotoAndPlay(frame / _movie->frameSkip);
}

void FrameMovie2d::gotoAndStop(int frame) {
    _pause.reset();
    FilmQuad2d::gotoAndStop(frame / _movie->frameSkip);
}

void FrameMovie2d::wrap() {
    if (_lastFramePauseSeconds > 0) {
        _pause.emplace(_lastFramePauseSeconds);
    } else {
        gotoFrame(0);
    }
}

void FrameMovie2d::finish() {
    // Swaps the picture alone: getFrame() stays at the last frame and no callback runs.
    if (_resetNonLoopingAnimationBackToFirstFrame) show(0);
}

void FrameMovie2d::tick(double dt) {
    if (_pause && isPlaying()) {
        _pause->tick(dt);
        if (!_pause->isComplete()) return;
        _pause.reset();
        const base::Hold hold(*this);
        gotoFrame(0);
        // The callback of frame 0 may have let go of the quad.
        if (hold.isLast()) return;
    }
    FilmQuad2d::tick(dt);
}

}  // namespace zel::gpustage::s2d
