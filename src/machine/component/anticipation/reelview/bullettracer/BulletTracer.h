#pragma once
#include "machine/MachineTextureGroup.h"
#include "machine/component/anticipation/reelview/ParticleTracer.h"
#include "machine/component/anticipation/reelview/PathSpawner.h"

namespace machine::component::anticipation::reelview::bullettracer {

// Bullets strike up both edges of a reel and stay there, each with a burst, sparks and smoke.
class BulletTracer : public ParticleTracer {
public:
    // What all tracers of a view share.
    struct Kit {
        explicit Kit(TextureGroup& textureGroup);

        std::shared_ptr<CoreTexture> bullet;
        std::shared_ptr<CoreTexture> explosion;
        std::shared_ptr<CoreTexture> smoke;
        DebugRegister* speed;  // reels a second
    };

    BulletTracer(const AnticipationReel& reel, const MachineSettings& settings, const Kit& kit);

private:
    void strike(Point point);
    void animate(double dt) override;
    void fadeParticles(double alpha) override;

    const DebugRegister& _speed;
    const double _spread;
    const Engine _bullets;
    const Engine _smoke;
    const Engine _fallOut;
    const Engine _explosions;
    PathSpawner _spawner;
};

}  // namespace machine::component::anticipation::reelview::bullettracer
