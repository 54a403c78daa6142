/*
 * Draws one ring whose size and alpha follow from its age alone. A Life sets how large it begins
 * and how long its two phases last, and once the second is over the particle reports itself
 * finished.
 */
#pragma once
#include "zel/anim/ParticleItem.h"
#include "zel/gpustage/s2d/Quad2d.h"

namespace bonus::rurazazazude::ui::screens::game {

// A ring on the water. It swells, and then widens and fades.
class WaterParticle : public zel::anim::ParticleItem {
public:
    struct Life {
        double scale;  // at its beginning
        double swelling;
        double fading;  // seconds, both
    };
    static constexpr Life WAKE{1, 1 / 6.0, 1};
    static constexpr Life STILL{0.5, 1, 1.5};

    WaterParticle(std::shared_ptr<CoreTexture> ring, Point at, const Life& life)
        : ParticleItem(std::move(ring), at), _life(life) {
        // Sets the first scale and an alpha of 0, so the ring is not seen at full strength before
        // its first tick.
        tick(0);
    }

    void tick(double dt) override {
        constexpr double SWOLLEN = 1.08;
        constexpr double WIDEST = 1.68;
        constexpr double ALPHA = 0.9;
        ParticleItem::tick(dt);
        _time += dt;
        const double swollen = std::min(_time / _life.swelling, 1.0);
        const double faded = std::clamp((_time - _life.swelling) / _life.fading, 0.0, 1.0);
        // A STILL ring grows from 0.5 to 1.08 in its first second. At 1.75 seconds it is half
        // faded, with a scale of 1.38 and an alpha of 0.45, and at 2.5 it ends.
        const double scale = std::lerp(_life.scale, SWOLLEN, swollen) + (WIDEST - SWOLLEN) * faded;
        getDisplay()->setScale(scale, scale);
        getDisplay()->setAlpha(ALPHA * swollen * (1 - faded));
        if (faded == 1) finish();
    }

private:
    const Life _life;
    double _time = 0;
};

}  // namespace bonus::rurazazazude::ui::screens::game
