#pragma once
#include "machine/component/anticipation/reelview/Tracer.h"

namespace zel::particle {
class ParticleEngine2d;
}

namespace machine::component::anticipation::reelview {

// A tracer of particles around a reel, from its upper left corner. They fade as it stops, and a success is heard.
class ParticleTracer : public Tracer {
public:
    static Rectangle frameOf(const MachineSettings& settings);  // a little larger than a reel

protected:
    using Engine = std::shared_ptr<zel::particle::ParticleEngine2d>;

    static constexpr double FADE_SECONDS = 0.1;
    static constexpr double FLASH_SECONDS = 0.65;

    ParticleTracer(const AnticipationReel& reel, const MachineSettings& settings);

    void addToBothEdges(const Engine& engine);  // its particles are drawn twice, but move once
    void showFlash(double seconds) override;
    void showFailure(double seconds) override { fadeParticles(std::max(1 - seconds / FAIL_SECONDS, 0.0)); }
    virtual void fadeParticles(double alpha) = 0;

    const Rectangle _frame;

private:
    bool _hasSounded = false;
};

}  // namespace machine::component::anticipation::reelview
