/*
 * Keeps particles in an active list and a pool, and draws the active ones as quads with one shared
 * texture. spawn() takes from the pool before it asks the factory, and tick() moves complete
 * particles back there. Nothing is freed until destroy() or the end of the engine.
 */
#include "zel/particle/ParticleEngine2d.h"

#include "zel/gpustage/RenderProcess.h"
#include "zel/particle/ParticleItem2d.h"

namespace zel::particle {

ParticleEngine2d::ParticleEngine2d(std::function<Item()> itemClass,
                                   std::shared_ptr<gpustage::texture::CoreTexture> texture)
    : _texture(std::move(texture)), _itemClass(std::move(itemClass)) {
    setColor(1, 1, 1);
}

ParticleEngine2d::~ParticleEngine2d() = default;

ParticleItem2d& ParticleEngine2d::spawn() {
    if (_poolList.empty()) return *_activeList.emplace_back(_itemClass());
    _activeList.push_back(std::move(_poolList.back()));
    _poolList.pop_back();
    // The reference stays good when the list grows, since only the owning pointers move.
    return *_activeList.back();
}

void ParticleEngine2d::tick(double dt) {
    // A particle may spawn others.
    for (std::size_t i = 0; i < _activeList.size();) {
        // Looked up by index each time, because a spawn in here may move the list's storage. A
        // particle spawned now is ticked in this same pass.
        _activeList[i]->tick(dt);
        if (!_activeList[i]->isComplete()) {
            ++i;
            continue;
        }
        _poolList.push_back(std::move(_activeList[i]));
        // The next particle slides into place i, so i must not advance.
        _activeList.erase(_activeList.begin() + static_cast<std::ptrdiff_t>(i));
    }
}

void ParticleEngine2d::render(gpustage::RenderProcess& process) {
    if (!_visible || !_texture) return;
    process.setTexture(_texture);
    process.pushTransform(getTransform());
    if (_color) process.pushColor(*_color);
    constexpr std::size_t MOST = gpustage::RenderBatch::MAX_QUADS - 1;
    // If MOST were 1000, 2500 particles would go out as batches of 1000, 1000 and 500.
    for (std::size_t from = 0; from < _activeList.size(); from += MOST) {
        const std::size_t to = std::min(from + MOST, _activeList.size());
        gpustage::RenderBatch& batch = process.getQuadBatch(static_cast<int>(to - from), true);
        for (std::size_t i = from; i < to; ++i) _activeList[i]->render(batch);
    }
    if (_color) process.popColor();
    process.popTransform();
}

void ParticleEngine2d::destroy() {
    _activeList.clear();
    _poolList.clear();
}

}  // namespace zel::particle
