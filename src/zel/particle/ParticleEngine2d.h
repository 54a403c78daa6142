#pragma once
#include <functional>
#include <memory>
#include <vector>

#include "zel/gpustage/s2d/Display2d.h"

namespace zel::particle {

class ParticleItem2d;

// For effects of many particles: one node that draws them all with one texture. Complete ones wait in a pool, just as
// they ended; whoever spawns a particle sets it up again.
class ParticleEngine2d : public gpustage::s2d::Display2d {
public:
    using Item = std::unique_ptr<ParticleItem2d>;

    // `itemClass` makes a new particle.
    ParticleEngine2d(std::function<Item()> itemClass, std::shared_ptr<gpustage::texture::CoreTexture> texture);
    ~ParticleEngine2d() override;

    ParticleItem2d& spawn();
    virtual void tick(double dt);  // seconds
    void render(gpustage::RenderProcess& process) override;
    const std::vector<Item>& activeList() const { return _activeList; }
    void destroy();  // drops all particles

protected:
    std::vector<Item> _activeList;  // the oldest first
    std::vector<Item> _poolList;
    std::shared_ptr<gpustage::texture::CoreTexture> _texture;

private:
    std::function<Item()> _itemClass;
};

}  // namespace zel::particle
