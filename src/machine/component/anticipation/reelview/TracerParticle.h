#pragma once
#include "machine/Forward.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"
#include "zel/math/NumberUtils.h"
#include "zel/particle/ParticleEngine2d.h"
#include "zel/particle/ParticleItem2d.h"

namespace machine::component::anticipation::reelview {

// A particle as large as its picture. This one stays where it is put, for as long as its tracer lasts.
class TracerParticle : public zel::particle::ParticleItem2d {
public:
    using Engine = zel::particle::ParticleEngine2d;

    template <std::derived_from<TracerParticle> P>
    static std::shared_ptr<Engine> engineOf(const std::shared_ptr<CoreTexture>& texture) {
        const auto make = [size = texture->getSource()->getWidth()] {
            auto particle = std::make_unique<P>();
            particle->_size = size;
            return particle;
        };
        return create<Engine>(make, texture);
    }
    // Of an engine that engineOf() made; up to `spread` off the point, on each axis.
    static void spawn(Engine& engine, Point point, double spread = 0) {
        auto& particle = static_cast<TracerParticle&>(engine.spawn());
        particle._positionX = point.x + between(-spread, spread);
        particle._positionY = point.y + between(-spread, spread);
        particle._complete = false;
        particle._age = 0;
        particle.setup();
        particle.tick(0);
    }
    // For what belongs to a particle of this picture.
    static double spreadAround(const CoreTexture& texture) { return texture.getSource()->getWidth() / 2 - 2; }

    void tick(double dt) override {
        ParticleItem2d::tick(dt);
        _age += dt;
    }

protected:
    static double between(double least, double most) { return zel::math::NumberUtils::randDecimalRange(least, most); }

    virtual void setup() {}

    double _age = 0;  // seconds
};

}  // namespace machine::component::anticipation::reelview
