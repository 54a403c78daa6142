#pragma once
#include <memory>
#include <vector>

namespace zel::gpustage::s2d {
class Container2d;
}

namespace zel::anim {

class ParticleItem;

// For effects of few particles: each is a node in the engine's container, and leaves it once it is complete. For many,
// see particle::ParticleEngine2d.
class ParticleEngine {
public:
    ParticleEngine();
    virtual ~ParticleEngine() = default;

    void spawn(std::shared_ptr<ParticleItem> item);
    virtual void tick(double dt);  // seconds
    const std::shared_ptr<gpustage::s2d::Container2d>& getDisplay() const { return _container; }

protected:
    std::vector<std::shared_ptr<ParticleItem>> _itemList;

private:
    std::shared_ptr<gpustage::s2d::Container2d> _container;
};

}  // namespace zel::anim
