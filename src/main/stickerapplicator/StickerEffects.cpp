/*
 * Moves the particles of two effects. HighlightEffect spawns its sparkles as time passes, while
 * SunburstEffect spawns all its rays in the constructor and then only scales itself. After each
 * spawn() a set call gives the particle its start values. Fading, drifting, turning and scaling go
 * by a fixed step a tick, whatever dt is.
 */
#include "main/stickerapplicator/StickerEffects.h"

#include <numbers>

#include "base/Random.h"

namespace client::stickerapplicator {

namespace {

using zel::particle::ParticleItem2d;

double between(double from, double to) {
    return from + (to - from) * base::random();
}

class HighlightParticle : public ParticleItem2d {
public:
    // Sets every value that tick changes, so a particle that has run before would start afresh.
    // From 2, at 0.04 to 0.08 a tick, it takes 25 to 50 ticks to fade out.
    void set(const HighlightEffect::Options& options) {
        _complete = false;
        _alpha = 2;  // it stays bright for half its life
        _scaleX = _scaleY = 0.2;
        _fade = between(0.04, 0.08);
        _growth = between(0.0001, 0.002);
        _velocityX = between(-options.speed, options.speed);
        _velocityY = between(-options.speed, options.speed);
        place(options.width, options.height);
    }

    void tick(double dt) override {
        if (_alpha <= 0) _complete = true;
        _alpha -= _fade;
        _scaleX += _growth;
        _scaleY += _growth;
        _positionX += _velocityX;
        _positionY += _velocityY;
        ParticleItem2d::tick(dt);
    }

private:
    // On one of the four edges, on the way out.
    void place(double width, double height) {
        // Longer edges get more particles: with a width of 30 and a height of 10, a random 0.5
        // gives 20, which isn't above 30, so the place is on a horizontal edge. An upright one
        // comes up a quarter of the time.
        const bool isUpright = base::random() * (width + height) > width;
        const double side = base::random() < 0.5 ? -1 : 1;
        _positionX = isUpright ? side * width / 2 : between(-width / 2, width / 2);
        _positionY = isUpright ? between(-height / 2, height / 2) : side * height / 2;
        double& outwards = isUpright ? _velocityX : _velocityY;
        outwards = side * std::abs(outwards);
    }

    double _fade = 0;
    double _growth = 0;
};

class SunburstParticle : public ParticleItem2d {
public:
    void set(double width, double height, double angle, double speed) {
        constexpr double SCALE = 1.5;
        constexpr double LENGTH = 0.2;
        const auto sign = [] { return base::random() < 0.5 ? -1 : 1; };
        _angle = angle;
        _turn = sign() * speed * between(0.01, 0.02) * std::numbers::pi / 180;
        _alpha = between(0.31, BRIGHTEST);
        _pulse = sign() * speed * between(0.001, 0.002);
        _pivotY = 0.5;
        _size = width;
        _scaleX = SCALE;
        _scaleY = height / width * LENGTH * SCALE;
    }

    void tick(double dt) override {
        _angle += _turn;
        if (_alpha > BRIGHTEST || _alpha < DARKEST) {
            // Clamping comes before the step back: 0.77 with a pulse of 0.03 becomes 0.75 and then
            // 0.72.
            _alpha = std::clamp(_alpha, DARKEST, BRIGHTEST);
            _pulse = -_pulse;
        }
        _alpha += _pulse;
        ParticleItem2d::tick(dt);
    }

private:
    static constexpr double BRIGHTEST = 0.75;
    static constexpr double DARKEST = 0.2;

    double _turn = 0;
    double _pulse = 0;
};

constexpr double SHRUNK = 0.1;

}  // namespace

HighlightEffect::HighlightEffect(std::shared_ptr<CoreTexture> texture, const Options& options)
    : ParticleEngine2d([] { return std::make_unique<HighlightParticle>(); }, std::move(texture)), _options(options) {}

void HighlightEffect::tick(double dt) {
    _waiting += dt;
    if (_waiting * _options.rate > 1) {
        // At a rate of 50 and 0.016 seconds a tick, the first tick gives 0.8 and waits, the second
        // gives 1.6 and spawns 2. _waiting is reset even while stopped, so start() doesn't let out
        // a crowd that has built up.
        const double count = _enabled ? std::ceil(_waiting * _options.rate) : 0;
        for (double each = 0; each < count && _activeList.size() < _options.limit; ++each) {
            static_cast<HighlightParticle&>(spawn()).set(_options);
        }
        _waiting = 0;
        if (_options.bursts) stop();
    }
    ParticleEngine2d::tick(dt);
}

// The texture is copied into the base and not moved, because its size is read for each ray. Four
// rays get angles of 90, 180, 270 and 360 degrees.
SunburstEffect::SunburstEffect(std::shared_ptr<CoreTexture> texture, int rays, double speed)
    : ParticleEngine2d([] { return std::make_unique<SunburstParticle>(); }, texture) {
    setScale(SHRUNK, SHRUNK);
    for (int ray = 1; ray <= rays; ++ray) {
        static_cast<SunburstParticle&>(spawn()).set(texture->getWidth(), texture->getHeight(),
                                                    2 * std::numbers::pi * ray / rays, speed);
    }
}

void SunburstEffect::tick(double dt) {
    constexpr double GROWTH = 0.2;
    constexpr double DECAY = 0.97;
    constexpr double NEARLY_SHRUNK = 0.15;
    ParticleEngine2d::tick(dt);
    if (_enabled) ParticleEngine2d::tick(dt);  // it turns faster than it comes to rest
    const double scale = getScaleX();
    // It grows by a fifth of what is left to 1: 0.1, 0.28, 0.424. Once stopped it loses 3% a tick,
    // and goes straight to 0.1 when it is at 0.15 or below.
    const double next = _enabled ? scale + (1 - scale) * GROWTH : scale > NEARLY_SHRUNK ? scale * DECAY : SHRUNK;
    setScale(next, next);
}

}  // namespace client::stickerapplicator
