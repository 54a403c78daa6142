#pragma once
#include "base/Random.h"
#include "zel/particle/ParticleEngine2d.h"
#include "zel/particle/ParticleItem2d.h"

namespace client::ui::components {

// How the glowing particles of a kind drift about their emitter.
struct Glow {
    double growth;   // of the scale, a second
    double largest;  // scale, as the next one at most
    double smallest;
    Point reach;  // velocities lie between minus this and this
    Point start;  // seconds that they have drifted already: from so many to so many
    double gravity;
    double spin;    // radians a second, at most
    Point damping;  // the share of the velocity that a step leaves
    Point push{};   // a velocity that they all have
};

// Swells up, shrinks and is gone.
class GlowParticle : public zel::particle::ParticleItem2d {
public:
    void init(const Glow& glow) {
        const auto within = [](double most) { return (2 * base::random() - 1) * most; };
        _glow = &glow;
        _complete = false;
        _growth = glow.growth;
        _largest = glow.largest * base::random();
        _scaleX = _scaleY = glow.smallest * base::random();
        _alpha = 0.1;
        _velocityX = within(glow.reach.x) + glow.push.x;
        _velocityY = within(glow.reach.y) + glow.push.y;
        const auto drifted = [&glow] { return glow.start.x + (glow.start.y - glow.start.x) * base::random(); };
        _positionX = _velocityX * drifted();
        _positionY = _velocityY * drifted();
        _gravity = glow.gravity;
        _angularVelocity = -glow.spin * base::random();
    }

    void tick(double dt) override {
        constexpr double FADE_IN = 3;  // a second
        _alpha = std::min(_alpha + FADE_IN * dt, 1.0);
        _velocityX *= _glow->damping.x;
        _velocityY *= _glow->damping.y;
        _scaleX += _growth * dt;
        if (_scaleX > _largest) _growth = -std::abs(_growth), _scaleX = _largest;
        _scaleY = _scaleX;
        if (_growth < 0 && _scaleX < 0.01) finish();
        ParticleItem2d::tick(dt);
    }

private:
    const Glow* _glow = nullptr;
    double _growth = 0;
    double _largest = 0;
};

// Its particles are drawn with one texture. Those that have finished are used again.
class ChestGlowParticleEngine2d : public zel::particle::ParticleEngine2d {
public:
    ChestGlowParticleEngine2d(const Glow& glow, std::shared_ptr<CoreTexture> texture)
        : ParticleEngine2d([] { return std::make_unique<GlowParticle>(); }, std::move(texture)), _glow(glow) {}

    void emit(int count = 1) {
        for (int each = 0; each < count; ++each) static_cast<GlowParticle&>(spawn()).init(_glow);
    }
    int size() const { return static_cast<int>(activeList().size()); }

private:
    const Glow& _glow;
};

}  // namespace client::ui::components
