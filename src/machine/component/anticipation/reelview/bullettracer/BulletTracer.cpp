/*
 * Sends a volley up a reel: PathSpawner names places along the height, and strike() puts a bullet,
 * a burst, sparks and smoke at each. Each kind of particle has its own engine, shown on both edges
 * by ParticleTracer. The bullets stay put while animate() ages the rest, which finish by
 * themselves. The speed comes from a debug register, read anew on each tick.
 */
#include "machine/component/anticipation/reelview/bullettracer/BulletTracer.h"

#include <numbers>

#include "machine/component/anticipation/reelview/TracerParticle.h"
#include "main/textures/DrawnAsset.h"
#include "zel/debug/Debugger.h"

namespace machine::component::anticipation::reelview::bullettracer {

using client::textures::DrawnAsset;
using zel::math::NumberUtils;

namespace {

// Reels a second, so the way up takes about 0.83 s.
constexpr double SPAWN_SPEED = 1.2;
constexpr double SHOT_SPACING = 0.1;  // of the reel's height
constexpr double SHOT_SCATTER = 10;
constexpr int PUFFS_AND_SPARKS = 3;  // of each, a shot
constexpr double FULL_TURN = 2 * std::numbers::pi;

// Rises and swells.
class SmokeParticle : public TracerParticle {
    static constexpr double SECONDS = 1.2;
    static constexpr double DENSITY = 0.2;
    static constexpr double THINNING = 0.2;  // the last share of its life

    void setup() override {
        // Negative is upwards, as y grows down the reel.
        _velocityY = -50;
        _angle = between(0, FULL_TURN);
        _angularVelocity = between(-1.5, 1.5);
        _fullScale = {between(1, 1.5), between(1, 1.5)};
    }
    void tick(double dt) override {
        TracerParticle::tick(dt);
        const double lived = _age / SECONDS;
        _scaleX = lived * _fullScale.x;
        _scaleY = lived * _fullScale.y;
        // Full density until the last fifth of its life, then down to 0: 0.2 at half its life, 0.1
        // at nine tenths.
        _alpha = DENSITY * std::min((1 - lived) / THINNING, 1.0);
        if (lived >= 1) finish();
    }

    Point _fullScale;
};

// Shrinks and fades where it is.
class ExplosionParticle : public TracerParticle {
protected:
    double _fullScale = 1;

private:
    static constexpr double SECONDS = 0.5;

    void setup() override { _angle = between(0, FULL_TURN); }
    void tick(double dt) override {
        TracerParticle::tick(dt);
        _alpha = 1 - _age / SECONDS;
        // Size follows alpha, so at 0.25 s a burst is at half of both.
        _scaleX = _scaleY = _alpha * _fullScale;
        if (_alpha <= 0) finish();
    }
};

// The same, small and in flight.
class FallOutParticle : public ExplosionParticle {
    // Replaces the base's setup(), so sparks get no random angle; the shrinking and fading of
    // tick() still apply, from a smaller full scale.
    void setup() override {
        _velocityX = between(-100, 100);
        _velocityY = between(-100, 100);
        _fullScale = between(0.2, 0.5);
    }
};

}  // namespace

BulletTracer::Kit::Kit(TextureGroup& textureGroup)
    : bullet(DrawnAsset::texture("Bullet", textureGroup)),
      explosion(DrawnAsset::texture("Explosion", textureGroup)),
      smoke(DrawnAsset::texture("Smoke", textureGroup)),
      speed(zel::debug::Debugger::instance().getRegister("bulletSpawnSpeed")) {
    // Each new kit puts the register back to the default, over any value set before.
    speed->set(SPAWN_SPEED);
}

BulletTracer::BulletTracer(const AnticipationReel& reel, const MachineSettings& settings, const Kit& kit)
    : ParticleTracer(reel, settings),
      _speed(*kit.speed),
      _spread(TracerParticle::spreadAround(*kit.bullet)),
      _bullets(TracerParticle::engineOf<TracerParticle>(kit.bullet)),
      _smoke(TracerParticle::engineOf<SmokeParticle>(kit.smoke)),
      _fallOut(TracerParticle::engineOf<FallOutParticle>(kit.explosion)),
      _explosions(TracerParticle::engineOf<ExplosionParticle>(kit.explosion)),
      _spawner(SHOT_SPACING) {
    for (const Engine& engine : {_bullets, _smoke, _fallOut, _explosions}) addToBothEdges(engine);
}

void BulletTracer::strike(Point point) {
    // Scattered once for the whole shot, so that its burst, smoke and sparks stay around its
    // bullet. A shot makes 1 + 1 + 3 + 3 = 8 particles.
    point.x += NumberUtils::randDecimalRange(-SHOT_SCATTER, SHOT_SCATTER);
    point.y += NumberUtils::randDecimalRange(-SHOT_SCATTER, SHOT_SCATTER);
    TracerParticle::spawn(*_bullets, point);
    TracerParticle::spawn(*_explosions, point, _spread);
    for (int i = 0; i < PUFFS_AND_SPARKS; ++i) {
        TracerParticle::spawn(*_smoke, point, _spread);
        TracerParticle::spawn(*_fallOut, point);
    }
}

void BulletTracer::animate(double dt) {
    // Places count from the start of the path, but y from the top: 0 strikes the bottom edge, and
    // 0.3 strikes at 0.7 of the height.
    _spawner.tick(dt, _speed.get().toNumber(), [this](double at) { strike({0, (1 - at) * _frame.height}); });
    // The bullets are left out because they neither move nor age. Spawning comes first, so new
    // particles already move in this tick.
    for (const Engine& engine : {_smoke, _explosions, _fallOut}) engine->tick(dt);
}

// Bursts and sparks are not dimmed here; their own fade is over within 0.5 s.
void BulletTracer::fadeParticles(double alpha) {
    _bullets->setAlpha(alpha);
    _smoke->setAlpha(alpha);
}

}  // namespace machine::component::anticipation::reelview::bullettracer
