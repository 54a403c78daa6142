#pragma once
#include <functional>
#include <vector>

#include "zel/gpustage/s2d/Quad2d.h"

namespace zel::gpustage::texture {
class MovieCacheI;
}

namespace zel::gpustage::s2d {

// Plays the cached frames of a vector movie, counted from 0. It plays from the start; its owner ticks it.
class Movie2d : public Quad2d {
public:
    // `fps` are frames of the movie, also where the cache skips some; 0: it stands still.
    explicit Movie2d(std::shared_ptr<texture::MovieCacheI> manager, double fps = 0, bool loop = false);

    // Called whenever the frame comes up, before it shows.
    void setFrameCallback(int frame, std::function<void()> callback);

    void gotoFrame(int frame);
    void gotoAndStop(int frame);
    void gotoAndPlay(int frame);
    void stop() { _playing = false; }
    void nextFrame();
    void tick(double dt);  // seconds

    int getFrame() const { return _frame; }
    bool isPlaying() const { return _playing; }

protected:
    void setUp() override;

private:
    std::shared_ptr<texture::MovieCacheI> _manager;
    bool _playing = false;
    bool _loop;
    double _frameTime;
    double _framePosition = 0;
    std::vector<std::function<void()>> _frameCallbackList;
    int _frame = 0;
};

}  // namespace zel::gpustage::s2d
