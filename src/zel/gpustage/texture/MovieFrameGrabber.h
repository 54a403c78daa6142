#pragma once
#include <memory>

#include "base/Object.h"

namespace platform::drawing {
class VectorMovie;
}

namespace zel::gpustage::texture {

// Brings a vector movie, with all that moves in it, into the state of any frame, counted from 0. With a frame skip of
// n, only every n-th frame of the movie counts.
class MovieFrameGrabber : public base::Object {
public:
    using VectorMovie = platform::drawing::VectorMovie;

    explicit MovieFrameGrabber(std::shared_ptr<VectorMovie> vecClip, int frameSkip = 1);

    // The movie itself, which from now on shows that frame. It always runs there from its start.
    const std::shared_ptr<VectorMovie>& getFrameDisplay(int frame);
    const std::shared_ptr<VectorMovie>& getBaseMovie() const { return _vecClip; }
    int getFrameSkip() const { return _frameSkip; }
    int getFrameCount() const { return _frameCount; }

protected:
    void setUp() override { reset(); }
    virtual void postMovieReset(VectorMovie&) {}

private:
    void reset();

    std::shared_ptr<VectorMovie> _vecClip;
    int _frameSkip;
    int _frameCount;
};

}  // namespace zel::gpustage::texture
