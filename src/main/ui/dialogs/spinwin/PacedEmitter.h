#pragma once
#include "Vocabulary.h"
#include "zel/anim/ParticleEngine.h"

namespace client::ui::dialogs::spinwin {

// Spawns a number of particles one after another, at most one a tick.
class PacedEmitter : public zel::anim::ParticleEngine {
public:
    void tick(double dt) override {
        if (_left > 0 && (_spawnDelay -= dt) < 0) {
            spawn(createItem());
            _spawnDelay = _interval;
            --_left;
        }
        ParticleEngine::tick(dt);
    }

protected:
    explicit PacedEmitter(double interval) : _interval(interval) {}

    void emit(int count) { _left = count, _spawnDelay = 0; }
    virtual std::shared_ptr<zel::anim::ParticleItem> createItem() const = 0;

private:
    const double _interval;  // seconds
    double _spawnDelay = 0;
    int _left = 0;
};

}  // namespace client::ui::dialogs::spinwin
