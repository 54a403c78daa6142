#pragma once
#include "machine/MachineTextureGroup.h"
#include "machine/component/anticipation/reelview/ParticleTracer.h"
#include "machine/component/anticipation/reelview/PathSpawner.h"

namespace machine::component::anticipation::reelview::diamondtracer {

// A column of diamonds grows down each edge of a reel, and twinkles.
class DiamondTracer : public ParticleTracer {
public:
    // What all tracers of a view share.
    struct Kit {
        explicit Kit(TextureGroup& textureGroup);

        std::shared_ptr<CoreTexture> diamond;
        std::array<std::shared_ptr<CoreTexture>, 2> sparks;
        DebugRegister* speed;  // columns a second
    };

    DiamondTracer(const AnticipationReel& reel, const MachineSettings& settings, const Kit& kit);

private:
    void animate(double dt) override;
    void fadeParticles(double alpha) override { setAlpha(alpha); }

    const DebugRegister& _speed;
    const double _spread;
    const Engine _diamonds;
    const std::array<Engine, 2> _sparks;
    PathSpawner _spawner;
};

}  // namespace machine::component::anticipation::reelview::diamondtracer
