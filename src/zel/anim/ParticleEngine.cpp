/*
 * Ticks the particles in turn and takes the completed ones out of both the list and the container.
 */
#include "zel/anim/ParticleEngine.h"

#include "zel/anim/ParticleItem.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/s2d/Quad2d.h"

namespace zel::anim {

ParticleEngine::ParticleEngine() : _container(base::create<gpustage::s2d::Container2d>()) {}

void ParticleEngine::spawn(std::shared_ptr<ParticleItem> item) {
    _container->addChild(item->getDisplay());
    _itemList.push_back(std::move(item));
}

void ParticleEngine::tick(double dt) {
    // A particle may spawn others.
    for (std::size_t i = 0; i < _itemList.size();) {
        // A copy, not a reference: a particle that spawns another may make the vector reallocate,
        // and the erase below drops the list's own pointer.
        const auto item = _itemList[i];
        item->tick(dt);
        if (!item->isComplete()) {
            ++i;
            continue;
        }
        item->getDisplay()->removeSelf();
        // The index stays, since the next particle moves into this place.
        std::erase(_itemList, item);
    }
}

}  // namespace zel::anim
