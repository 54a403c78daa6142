#pragma once
#include "machine/Forward.h"
#include "zel/particle/ParticleItemPrerender.h"

namespace platform::drawing {
class Bitmap;
}

namespace machine::component::anticipation::reelview::startracer {

double tuning(std::string_view debugRegister);

// One sparkle of a comet's tail. All share one bitmap: a vector drawing each would take seconds.
class StarParticlePrerender : public zel::particle::ParticleItemPrerender {
public:
    using Pixels = std::shared_ptr<platform::drawing::Bitmap>;

    static Pixels rasterise();

    explicit StarParticlePrerender(const Pixels& sparkle);

    void setup(Point point);
    void tick(double dt) override;
};

}  // namespace machine::component::anticipation::reelview::startracer
