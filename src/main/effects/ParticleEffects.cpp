/*
 * Releases stars one by one on a countdown that tick() drives, and retires the oldest when fewer
 * are wanted. New stars join _stars at the end, so its order is that of age.
 */
#include "main/effects/ParticleEffects.h"

#include "main/textures/DrawnAsset.h"

namespace client::effects {

ParticleEffects::ParticleEffects(TextureGroup& textureGroup, const StarField& field)
    : _texture(textures::DrawnAsset::texture("TestSparkleA", textureGroup)), _field(field) {}

void ParticleEffects::start(int amount, double spawnDelay) {
    _starsToAdd = amount;
    _spawnDelay = _spawnInterval = spawnDelay;
}

void ParticleEffects::setTotal(double total, double spawnDelay) {
    constexpr double INTERVAL = 0.1;
    const int wanted = std::max(base::number::toInt32(total), 0);
    // Trimming first keeps the difference below from going negative: with 10 stars, a total of 4
    // adds none, and with 4 stars, a total of 10 adds 6.
    keepYoungest(static_cast<std::size_t>(wanted));
    _starsToAdd = wanted - static_cast<int>(_stars.size());
    _spawnDelay = spawnDelay;
    _spawnInterval = INTERVAL;
}

void ParticleEffects::finish() {
    _starsToAdd = 0;
    keepYoungest(0);
}

void ParticleEffects::keepYoungest(std::size_t count) {
    // Without this check, the iterator below could land before the beginning.
    if (_stars.size() <= count) return;
    const auto youngest = _stars.end() - static_cast<std::ptrdiff_t>(count);
    std::for_each(_stars.begin(), youngest, std::mem_fn(&StarItem::finish));
    _stars.erase(_stars.begin(), youngest);
}

void ParticleEffects::tick(double dt) {
    // At most one star comes per tick, however long dt is.
    if (_starsToAdd > 0 && (_spawnDelay -= dt) < 0) {
        spawn(_stars.emplace_back(std::make_shared<StarItem>(_texture, _field)));
        _spawnDelay = _spawnInterval;
        --_starsToAdd;
    }
    ParticleEngine::tick(dt);
}

}  // namespace client::effects
