#include "zel/gpustage/s2d/Movie2d.h"

#include <limits>

#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/MovieCacheI.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"

namespace zel::gpustage::s2d {

Movie2d::Movie2d(std::shared_ptr<texture::MovieCacheI> manager, double fps, bool loop)
    : Quad2d(manager->getBounds().width, manager->getBounds().height),
      _manager(std::move(manager)),
      _loop(loop),
      _frameTime(fps > 0 ? 1 / fps * _manager->getFrameSkip() : std::numeric_limits<double>::infinity()),
      _frameCallbackList(std::size_t(_manager->getFrameCount())) {}

void Movie2d::setUp() {
    Quad2d::setUp();
    gotoAndPlay(0);
}

void Movie2d::setFrameCallback(int frame, std::function<void()> callback) {
    _frameCallbackList.at(std::size_t(frame)) = std::move(callback);
}

void Movie2d::gotoFrame(int frame) {
    const auto kept = shared_from_this();  // the callback may throw the movie away
    _frame = frame;
    if (const auto callback = _frameCallbackList.at(std::size_t(frame))) callback();
    if (_frame != frame) return;  // the callback has shown another one

    setTexture(_manager->getFrameTexture(frame));
    const texture::source::TextureSourceI& source = *_texture->getSource();
    setBaseDimensions(source.getWidth(), source.getHeight());
    setPivot(source.getPivotX(), source.getPivotY());
    invalidateFlattenParents();
}

void Movie2d::gotoAndStop(int frame) {
    gotoFrame(frame);
    _playing = false;
}

void Movie2d::gotoAndPlay(int frame) {
    gotoFrame(frame);
    _playing = true;
    _framePosition = 0;
}

void Movie2d::nextFrame() {
    const int count = _manager->getFrameCount();
    if (count <= 1) return;
    if (!_loop && _frame == count - 1) {
        _playing = false;
        return;
    }
    gotoFrame((_frame + 1) % count);
}

void Movie2d::tick(double dt) {
    if (!_playing) return;
    const auto kept = shared_from_this();
    _framePosition += dt;
    while (_playing && _framePosition > _frameTime) {
        _framePosition -= _frameTime;
        nextFrame();
    }
}

}  // namespace zel::gpustage::s2d
