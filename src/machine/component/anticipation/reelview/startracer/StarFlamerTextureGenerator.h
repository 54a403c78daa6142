/*
 * Feeds the prerender engine with what a course has set up, and spawns sparkles at the points the
 * engine passes in. It is made from within the course's own constructor, so the frames, path,
 * bounds, overflow and tuning registers must be in place by then.
 */
#pragma once
#include "machine/component/anticipation/reelview/startracer/StarCourse.h"
#include "machine/component/anticipation/reelview/startracer/StarParticlePrerender.h"
#include "zel/particle/ParticleEnginePrerender.h"

namespace machine::component::anticipation::reelview::startracer {

// Sheds sparkles for one lap of a course, and fills its frames.
class StarFlamerTextureGenerator : public zel::particle::ParticleEnginePrerender {
public:
    StarFlamerTextureGenerator(const StarCourse& course, TextureGroup& textureGroup)
        : ParticleEnginePrerender(
              {course.cornerFrames, course.stillFrames},
              [sparkle = StarParticlePrerender::rasterise()] { return create<StarParticlePrerender>(sparkle); },
              course.bounds, StarCourse::STEP_SECONDS, 1, course.path, course.overflow, sharedFrom(&textureGroup)) {}

private:
    void frameSpawn(const Point& point, double laps) override {
        // Past one lap nothing more is shed. The cast below holds because the factory given to the
        // engine makes no other type of particle.
        const double count = laps <= 1 ? tuning("sparkle_spawncount") : 0;
        for (int i = 0; i < count; ++i) static_cast<StarParticlePrerender&>(*spawn()).setup(point);
    }
};

}  // namespace machine::component::anticipation::reelview::startracer
