#pragma once
#include "main/effects/StarItem.h"
#include "zel/anim/ParticleEngine.h"

namespace client::effects {

// An area of twinkling stars, for meters and bars. Its owner says how many there are to be, and ticks it.
class ParticleEffects : public zel::anim::ParticleEngine {
public:
    ParticleEffects(TextureGroup& textureGroup, const StarField& field);

    void start(int amount = 10, double spawnDelay = 0);  // more stars, one after each delay
    void setTotal(double total = 10,
                  double spawnDelay = 0);  // the oldest end at once; missing ones come after the delay
    void finish();
    void tick(double dt) override;

private:
    void keepYoungest(std::size_t count);

    const std::shared_ptr<CoreTexture> _texture;
    const StarField _field;
    std::vector<std::shared_ptr<StarItem>> _stars;  // oldest first
    int _starsToAdd = 0;
    double _spawnDelay = 0;  // seconds until the next
    double _spawnInterval = 0;
};

}  // namespace client::effects
