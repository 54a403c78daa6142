/*
 * Reads groups of settings, releases particles that each take a random group, and draws them movie
 * by movie. A group refers to its movie by an index into a list that holds each id once. The
 * particle carries the same index, and rendering uses it to gather those that share a texture.
 * Until init() has added a group, createParticles() does nothing.
 */
#include "main/ui/externalparticle/types/defaultparticle/DefaultParticleEngine.h"

#include "main/ui/externalparticle/types/defaultparticle/DefaultParticle.h"
#include "zel/gpustage/RenderProcess.h"
#include "zel/gpustage/texture/allocator/atlas/animation/FrameMovie.h"

namespace client::ui::externalparticle::types::defaultparticle {

using zel::gpustage::RenderBatch;
using zel::gpustage::RenderProcess;

// The base class gets its particles from this function, which is why the code below may cast them
// to DefaultParticle.
DefaultParticleEngine::DefaultParticleEngine()
    : ParticleEngine2d([] { return std::make_unique<DefaultParticle>(); }, nullptr) {}

void DefaultParticleEngine::init(const TextureGroup& textureGroup, const Value& engineSettingsData) {
    _spawnAmount = engineSettingsData["spawnAmount"].whole();
    if (_spawnAmount > MOST_A_BATCH) throw base::Error("spawnAmount is too large");
    for (const Value& group : engineSettingsData["particleGroupIDs"].items()) {
        const DefaultParticleSettings settings(group);
        _groups.push_back({settings, addAnimation(textureGroup, settings.animationID)});
    }
}

// Groups with the same id share one player: the ids "a", "b", "a" return 0, 1, 0. Entries are only
// appended, so an index that was handed out stays valid.
std::size_t DefaultParticleEngine::addAnimation(const TextureGroup& textureGroup, const std::string& id) {
    const auto known = std::ranges::find(_animations, id, &Animation::id);
    if (known != _animations.end()) return static_cast<std::size_t>(known - _animations.begin());
    const auto movie = textureGroup.getFrameMovie(id);
    // A missing movie or first frame ends init() with an error, before a player is made from it.
    if (!movie || movie->frames.empty() || !movie->frames.front()) throw base::Error("No such particle movie: " + id);
    const auto player = create<FrameMovie2d>(movie, true);
    _animations.push_back({id, player, player->getWidth()});
    return _animations.size() - 1;
}

void DefaultParticleEngine::createParticles(Point position, std::optional<Point>) {
    // Without a group the draw below would range from 0 to -1 and index an empty list.
    if (_groups.empty()) return;
    // The limit is tested before each particle: with 9,999 alive and a spawn amount of 20, one is
    // released and the other 19 are dropped, not postponed.
    for (std::int64_t i = 0; i < _spawnAmount && _activeList.size() < MOST_ALIVE; ++i) {
        const int chosen = zel::math::NumberUtils::randRange(0, static_cast<int>(_groups.size()) - 1);
        const auto& [settings, animation] = _groups[static_cast<std::size_t>(chosen)];
        static_cast<DefaultParticle&>(spawn()).setup(position, settings, animation, _animations[animation].size);
    }
}

void DefaultParticleEngine::tick(double dt) {
    // Players advance once a tick, not once for each particle that shows them.
    for (const Animation& animation : _animations) animation.player->tick(dt);
    ParticleEngine2d::tick(dt);
}

void DefaultParticleEngine::render(RenderProcess& process) {
    if (!_visible) return;
    process.pushTransform(getTransform());
    if (_color) process.pushColor(*_color);
    for (std::size_t animation = 0; animation < _animations.size(); ++animation) renderAnimation(process, animation);
    if (_color) process.popColor();
    process.popTransform();
}

void DefaultParticleEngine::renderAnimation(RenderProcess& process, std::size_t animation) {
    const auto showsIt = [&](const Item& item) {
        return static_cast<DefaultParticle&>(*item).animation() == animation;
    };
    const auto& frame = _animations[animation].player->getTexture();
    // Counted first, because the loop below stops by this count alone and does not test for the
    // end of the list.
    auto left = static_cast<int>(std::ranges::count_if(_activeList, showsIt));
    if (left == 0 || !frame) return;
    process.setTexture(frame);
    for (auto item = _activeList.begin(); left > 0;) {
        // Were MAX_QUADS 100, 150 particles would go out as batches of 99 and 51. `item` is not
        // reset between them, so the second goes on where the first ended.
        int quads = std::min<int>(left, RenderBatch::MAX_QUADS - 1);
        RenderBatch& batch = process.getQuadBatch(quads, true);
        for (left -= quads; quads > 0; ++item) {
            if (!showsIt(*item)) continue;
            (*item)->render(batch);
            --quads;
        }
    }
}

}  // namespace client::ui::externalparticle::types::defaultparticle
