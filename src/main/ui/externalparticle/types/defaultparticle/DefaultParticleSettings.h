#pragma once
#include "Vocabulary.h"
#include "zel/math/NumberUtils.h"

namespace client::ui::externalparticle::types::defaultparticle {

// One group of particles: what they show, and the ranges out of which each draws its own motion.
struct DefaultParticleSettings {
    struct Range {
        double min = 0;
        double max = 0;

        double draw() const { return zel::math::NumberUtils::randDecimalRange(min, max); }
    };

    explicit DefaultParticleSettings(const Value& data);

    std::string animationID;  // a frame movie
    Range randomXOffsetRange;
    Range randomYOffsetRange;
    Range randomVelocityXRange;  // units a second
    Range randomVelocityYRange;
    Range angularVelocityRange;  // radians a second
    Range randomAngleRange;      // degrees
    Range randomScaleXMaxStart{1, 1.5};
    Range randomScaleYMaxStart{1, 1.5};
    Range randomScaleXMaxEnd{1, 1.5};
    Range randomScaleYMaxEnd{1, 1.5};
    Range delayTimeRange{0.3, 0.7};  // seconds in which it moves, but does not age
    double linearDamping = 0;
    double gravity = 0;
    double pivotX = 0;
    double pivotY = 0;
    double alphaMax = 0.2;          // at the fade point
    double startFadePercent = 0.8;  // the fade point, as a share of its life
    double tweenTime = 0.8;         // seconds of its life
};

}  // namespace client::ui::externalparticle::types::defaultparticle
