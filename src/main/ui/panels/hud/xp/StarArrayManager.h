#pragma once
#include "Vocabulary.h"
#include "zel/anim/ParticleEngine.h"

namespace client::ui::panels::hud::xp {

// Twinkles on the star of the blue bar, for as long as it is started.
class StarArrayManager : public zel::anim::ParticleEngine {
public:
    explicit StarArrayManager(TextureGroup& textureGroup);

    void start() { _isSpawning = true; }
    void stop() { _isSpawning = false; }
    void finish();  // those that still shine end too
    void tick(double dt) override;

private:
    const std::shared_ptr<CoreTexture> _texture;
    double _spawnDelay = 0;  // seconds until the next
    bool _isSpawning = false;
};

}  // namespace client::ui::panels::hud::xp
