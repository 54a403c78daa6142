#pragma once
#include "Vocabulary.h"
#include "zel/anim/ParticleItem.h"

namespace client::effects {

// How the stars of one effect behave.
struct StarField {
    double width = 0;       // of the area in which they appear, from the effect's origin
    double height = 0;      // negative: above it
    bool burst = false;     // a star lives once, and doesn't come back
    double speed = 0;       // at its start, in any direction
    double scaleIndex = 1;  // of the largest
    double gravityY = 0;    // the most that one sinks in a tick
};

// A star that fades in a second, and then appears again at another place and in another size.
class StarItem : public zel::anim::ParticleItem {
public:
    StarItem(std::shared_ptr<CoreTexture> texture, const StarField& field);

    void tick(double dt) override;

private:
    void appear();

    const StarField _field;
    double _life = 1;
};

}  // namespace client::effects
