#pragma once
#include "base/Random.h"
#include "zel/particle/ParticleItem2d.h"

namespace bonus::leprechaun::ui::screens::game {

// A coin that is thrown up, turns over and falls out of the screen. A larger scale makes it larger, and faster.
class CoinParticle : public zel::particle::ParticleItem2d {
public:
    void setup(Point position, double scale) {
        constexpr double SIZE = 35;
        _positionX = position.x;
        _positionY = position.y;
        _velocityX = scale * (400 * base::random() - 200);
        _velocityY = -scale * (50 + 300 * base::random());
        _gravity = 800 * scale;
        _linearDamping = 0.1 * scale;
        _size = SIZE * scale;
        _textureStripCountX = 9;
        _textureStripCountY = 5;
        _coinFrame = FRAME_COUNT * base::random();
        _complete = false;
        tick(0);
    }

    void tick(double dt) override {
        constexpr double OUT_OF_SIGHT = 1000;
        ParticleItem2d::tick(dt);
        _coinFrame += 0.5;
        _textureStripIndex = static_cast<int>(_coinFrame) % FRAME_COUNT;
        if (_positionY > OUT_OF_SIGHT) finish();
    }

private:
    static constexpr int FRAME_COUNT = 41;  // of a whole turn

    double _coinFrame = 0;
};

}  // namespace bonus::leprechaun::ui::screens::game
