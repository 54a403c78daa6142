#pragma once
#include "zel/gpustage/s2d/FrameCallbacks.h"
#include "zel/gpustage/s2d/Quad2d.h"

namespace zel::gpustage::s2d {

// A quad that shows whole pictures one after the other, and takes the size and pivot of each. It plays from frame 0 on;
// its owner ticks it. Any callback may lead to another frame, or end the quad.
class FilmQuad2d : public Quad2d, public FrameCallbacks {
public:
    signals::Signal<FilmQuad2d&> signalComplete;  // the end of a run; a loop has none

    void gotoFrame(int frame);
    virtual void gotoAndPlay(int frame);
    virtual void gotoAndStop(int frame);
    void stop() { _playing = false; }
    bool isPlaying() const { return _playing; }
    void nextFrame();
    virtual void tick(double dt);  // seconds

    int getFrame() const { return _frame; }
    virtual int getFrameCount() const = 0;
    double getDuration() const { return getFrameCount() * _frameTime; }

protected:
    FilmQuad2d(double fps, bool loop);

    void setUp() override;
    void setFrameRate(double fps);  // 0: it stands still
    void show(int frame);

    virtual std::shared_ptr<texture::CoreTexture> frameTexture(int frame) = 0;
    virtual void wrap() { gotoFrame(0); }
    virtual void finish() {}  // the run is over; before the signal

    bool _loop;

private:
    double _frameTime = 0;
    double _clock = 0;  // since the last frame
    int _frame = 0;
    bool _playing = false;
};

}  // namespace zel::gpustage::s2d
