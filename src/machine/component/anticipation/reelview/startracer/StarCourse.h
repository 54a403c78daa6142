#pragma once
#include "machine/Forward.h"
#include "zel/particle/ParticleTextureGroup.h"

namespace machine::component::anticipation::reelview::startracer {

// The lap of a comet around a reel, and its pictures. The sparkles are simulated once, as this is made; tracers only
// play what was recorded. Making it sets the debug registers by which they are tuned.
struct StarCourse {
    using Frames = std::shared_ptr<zel::particle::ParticleTextureGroup>;

    static constexpr double STEP_SECONDS = 1.0 / 60;  // of the recording, and so of a tracer
    static constexpr double STILL_RUN = 100;          // the end of the left edge, over which the still frames are taken

    StarCourse(const Rectangle& frame, TextureGroup& textureGroup);

    Rectangle bounds;
    std::vector<Point> path;  // clockwise, from the upper left corner
    double length;
    double overflow;             // around each recorded frame
    double maskInset;            // keeps the side flames off the corners
    const DebugRegister* speed;  // laps a second

    Frames cornerFrames;  // a sweep along the bottom
    Frames stillFrames;   // the tail of a comet that climbs, seen from its head
    std::shared_ptr<CoreTexture> glow;
    std::shared_ptr<Quad2d> leftMask;
    std::shared_ptr<Quad2d> rightMask;

private:
    void record(TextureGroup& textureGroup);
};

}  // namespace machine::component::anticipation::reelview::startracer
