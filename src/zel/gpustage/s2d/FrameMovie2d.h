#pragma once
#include <optional>

#include "zel/anim/TickDelay.h"
#include "zel/gpustage/s2d/FilmQuad2d.h"

namespace zel::gpustage::texture::allocator::atlas::animation {
struct FrameMovie;
}

namespace zel::gpustage::s2d {

// Plays a frame movie of an atlas. The atlas holds every n-th frame of the movie's source: gotoAndPlay() and
// gotoAndStop() count the source's frames, all else those of the atlas.
class FrameMovie2d : public FilmQuad2d {
public:
    using Record = std::shared_ptr<const texture::allocator::atlas::animation::FrameMovie>;

    // `lastFramePauseSeconds` hold a loop's last frame longer. An `fpsOverride` above 0 replaces the movie's own speed.
    // At the end of a run, the last picture stays, or the first one comes back.
    explicit FrameMovie2d(Record movie, bool loop = false, double lastFramePauseSeconds = 0, double fpsOverride = 0,
                          bool resetNonLoopingAnimationBackToFirstFrame = false);

    void setFps(int value) { setFrameRate(value); }
    void setLoop(bool loop) { _loop = loop; }

    void gotoAndPlay(int frame) override;
    void gotoAndStop(int frame) override;
    void tick(double dt) override;
    int getFrameCount() const override;

protected:
    std::shared_ptr<texture::CoreTexture> frameTexture(int frame) override;
    void wrap() override;
    void finish() override;

private:
    Record _movie;
    double _lastFramePauseSeconds;
    std::optional<anim::TickDelay> _pause;
    bool _resetNonLoopingAnimationBackToFirstFrame;
};

}  // namespace zel::gpustage::s2d
