#pragma once
#include "machine/component/anticipation/reelview/ParticleTracer.h"
#include "machine/component/anticipation/reelview/startracer/StarFlamerGroup.h"

namespace machine::component::anticipation::reelview::startracer {

// Two comets chase each other around a reel, half a lap apart. At a success they give way to a glowing frame.
class StarTracer : public ParticleTracer {
public:
    StarTracer(const AnticipationReel& reel, const MachineSettings& settings, std::shared_ptr<const StarCourse> course);

private:
    void animate(double dt) override;
    void showFlash(double seconds) override;
    void showFailure(double) override {}
    void fadeParticles(double alpha) override;

    const std::shared_ptr<const StarCourse> _course;
    const std::array<std::shared_ptr<StarFlamerGroup>, 2> _comets;
    const std::shared_ptr<Quad2d> _glow;
    double _seconds = 0;
    std::optional<StarFlamerGroup::Head> _head;
};

}  // namespace machine::component::anticipation::reelview::startracer
