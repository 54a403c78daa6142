/*
 * Steps through pictures by the clock. tick() gathers time and calls nextFrame() for each frame
 * time that has passed; that goes on, wraps or finishes, and gotoFrame() runs the frame's callback
 * before show() swaps the picture. Since a callback may jump or drop the quad, the methods that
 * can reach one hold the quad while they run.
 */
#include "zel/gpustage/s2d/FilmQuad2d.h"

#include <limits>

#include "base/Error.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"

namespace zel::gpustage::s2d {

FilmQuad2d::FilmQuad2d(double fps, bool loop) : Quad2d(1, 1), _loop(loop) {
    setFrameRate(fps);
}

void FilmQuad2d::setUp() {
    Quad2d::setUp();
    gotoAndPlay(0);
}

void FilmQuad2d::setFrameRate(double fps) {
    _frameTime = fps > 0 ? 1 / fps : std::numeric_limits<double>::infinity();
}

void FilmQuad2d::show(int frame) {
    auto texture = frameTexture(frame);
    if (!texture) throw base::Error("The picture of frame " + std::to_string(frame) + " is missing");
    // Taken before the texture is moved into the quad, which leaves the local pointer empty.
    const texture::source::TextureSourceI& source = *texture->getSource();
    setTexture(std::move(texture));
    setBaseDimensions(source.getWidth(), source.getHeight());
    setPivot(source.getPivotX(), source.getPivotY());
    invalidateFlattenParents();
}

void FilmQuad2d::gotoFrame(int frame) {
    if (frame < 0 || frame >= getFrameCount()) throw base::Error("There is no frame " + std::to_string(frame));
    const base::Hold hold(*this);
    _frame = frame;
    callFrame(frame);
    // A callback that jumped has already shown its own frame; showing this one now would put the
    // older picture back.
    if (_frame == frame) show(frame);
}

void FilmQuad2d::gotoAndPlay(int frame) {
    const base::Hold hold(*this);
    gotoFrame(frame);
    _playing = true;
    _clock = 0;
}

void FilmQuad2d::gotoAndStop(int frame) {
    const base::Hold hold(*this);
    gotoFrame(frame);
    _playing = false;
}

void FilmQuad2d::nextFrame() {
    const base::Hold hold(*this);
    const int last = getFrameCount() - 1;
    // A single picture has nowhere to go: no wrap, no signal, and it still counts as playing.
    if (last == 0) return;
    if (_frame < last) return gotoFrame(_frame + 1);
    if (_loop) return wrap();
    _playing = false;
    finish();
    signalComplete.dispatch(*this);
}

void FilmQuad2d::tick(double dt) {
    if (!_playing) return;
    const base::Hold hold(*this);
    _clock += dt;
    // With a frame time of 0.1, a dt of 0.25 makes two steps and leaves 0.05 for the next tick.
    // The conditions are read anew after each step, as a callback may stop the film or reset the
    // clock. An infinite frame time is never exceeded.
    while (!hold.isLast() && _playing && _clock > _frameTime) {
        _clock -= _frameTime;
        nextFrame();
    }
}

}  // namespace zel::gpustage::s2d
