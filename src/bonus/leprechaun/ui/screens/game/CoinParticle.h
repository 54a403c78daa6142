#pragma once
#include "base/Random.h"
#include "zel/anim/ParticleItem.h"
#include "zel/gpustage/s2d/Quad2d.h"

namespace bonus::leprechaun::ui::screens::game {

// A coin that is thrown up, turns over and falls out of the screen. A larger scale makes it larger, and faster.
class CoinParticle : public zel::anim::ParticleItem {
public:
    CoinParticle(std::shared_ptr<CoreTexture> coin, Point from, double scale)
        : ParticleItem(std::move(coin), from,
                       {scale * (400 * base::random() - 200), -scale * (50 + 300 * base::random())}),
          _scale(scale),
          _turn(TURN * base::random()) {
        setLinearDamping(0.1 * scale);
        tick(0);
    }

    void tick(double dt) override {
        constexpr double GRAVITY = 800;
        constexpr double SIZE = 0.55;
        constexpr double OUT_OF_SIGHT = 1000;
        _velocity.y += GRAVITY * _scale * dt;
        ParticleItem::tick(dt);
        _turn += TURN * dt / 1.37;
        const double size = SIZE * _scale;
        getDisplay()->setScale(size * std::cos(_turn), size);
        if (getPosition().y > OUT_OF_SIGHT) finish();
    }

private:
    static constexpr double TURN = 6.283;

    const double _scale;
    double _turn;
};

}  // namespace bonus::leprechaun::ui::screens::game
