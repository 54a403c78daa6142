#pragma once
#include "main/ui/externalparticle/types/defaultparticle/DefaultParticleSettings.h"
#include "zel/particle/ParticleItem2d.h"

namespace client::ui::externalparticle::types::defaultparticle {

// A particle that grows or shrinks, and fades, in a straight line over its life.
class DefaultParticle : public zel::particle::ParticleItem2d {
public:
    // A new or a used one is born at `position`. Its engine counts the animations.
    void setup(Point position, const DefaultParticleSettings& settings, std::size_t animation, double size);
    void tick(double dt) override;

    std::size_t animation() const { return _animation; }
    Point position() const { return {_positionX, _positionY}; }
    double alpha() const { return _alpha; }

private:
    GameTween _life{0, 1};
    Point _startScale;
    Point _endScale;
    double _alphaMax = 1;
    double _startFadePercent = 1;
    std::size_t _animation = 0;
};

}  // namespace client::ui::externalparticle::types::defaultparticle
