/*
 * Runs a string of diamonds down both edges of a reel, each with three twinkling sparks around it.
 * PathSpawner names the places from the top, animate() spawns there and then ticks the sparks
 * alone, as the diamonds stand still. The kit holds the textures and the speed register that the
 * tracers share.
 */
#include "machine/component/anticipation/reelview/diamondtracer/DiamondTracer.h"

#include "machine/component/anticipation/reelview/TracerParticle.h"
#include "main/textures/DrawnAsset.h"
#include "zel/debug/Debugger.h"

namespace machine::component::anticipation::reelview::diamondtracer {

using client::textures::DrawnAsset;

namespace {

// Reels a second: the string is complete after 0.25 s.
constexpr double GROWTH_SPEED = 4;
constexpr double DIAMOND_SPREAD = 34;  // along a column
constexpr int SPARKS_A_DIAMOND = 3;

// Goes out and comes back, at a pace of its own.
class SparkParticle : public TracerParticle {
    void setup() override {
        _fullScale = between(0.5, 1.1);
        _halfWaveSeconds = between(0.1, 0.5);
    }
    void tick(double dt) override {
        TracerParticle::tick(dt);
        // The scale falls to 0 over the first half wave and climbs over the next. With a full
        // scale of 0.5 and 0.2 s a half wave, it is 0.25 at the start, 0 at 0.2 s and 0.5 at 0.4
        // s. The peak changes where the scale is 0, so no jump shows.
        const double halfWaves = _age / _halfWaveSeconds;
        const double peak = halfWaves < 1 ? _fullScale * _fullScale : _fullScale;
        _scaleX = _scaleY = peak * std::abs(std::fmod(halfWaves, 2) - 1);
    }

    double _fullScale = 1;
    double _halfWaveSeconds = 1;
};

}  // namespace

DiamondTracer::Kit::Kit(TextureGroup& textureGroup)
    : diamond(DrawnAsset::texture("Diamond", textureGroup)),
      sparks{DrawnAsset::texture("Spark", textureGroup), DrawnAsset::texture("Spark2", textureGroup)},
      speed(zel::debug::Debugger::instance().getRegister("sparkle_speed")) {
    speed->set(GROWTH_SPEED);
}

DiamondTracer::DiamondTracer(const AnticipationReel& reel, const MachineSettings& settings, const Kit& kit)
    : ParticleTracer(reel, settings),
      _speed(*kit.speed),
      _spread(TracerParticle::spreadAround(*kit.diamond)),
      _diamonds(TracerParticle::engineOf<TracerParticle>(kit.diamond)),
      _sparks{TracerParticle::engineOf<SparkParticle>(kit.sparks[0]),
              TracerParticle::engineOf<SparkParticle>(kit.sparks[1])},
      _spawner(1 / DIAMOND_SPREAD) {
    for (const Engine& engine : {_diamonds, _sparks[0], _sparks[1]}) addToBothEdges(engine);
}

void DiamondTracer::animate(double dt) {
    // Drawn once a tick, so diamonds of the same tick share their mix. With 1, the first spark is
    // of the first kind and two are of the second, which is thus present at each diamond.
    const int ofFirstKind = zel::math::NumberUtils::randRange(0, SPARKS_A_DIAMOND - 1);
    // One tick can place several: 1/60 s at speed 4 covers 0.067 of the path, more than two
    // spacings of 0.029.
    _spawner.tick(dt, _speed.get().toNumber(), [&](double at) {
        const Point point{0, at * _frame.height};
        TracerParticle::spawn(*_diamonds, point);
        for (int i = 0; i < SPARKS_A_DIAMOND; ++i) {
            TracerParticle::spawn(*_sparks[i < ofFirstKind ? 0 : 1], point, _spread);
        }
    });
    for (const Engine& engine : _sparks) engine->tick(dt);
}

}  // namespace machine::component::anticipation::reelview::diamondtracer
