#pragma once
#include <functional>
#include <memory>
#include <optional>
#include <vector>

#include "base/Object.h"
#include "base/geom/Point.h"
#include "base/geom/Rectangle.h"

namespace platform::drawing {
class DisplayContainer;
}
namespace zel::gpustage::texture {
class TextureGroup;
}

namespace zel::particle {

class ParticleItemPrerender;
class ParticleTextureGroup;

// Runs an emitter along a path, all at once while it is made, and captures chosen stretches of the way as textures,
// which the caller plays as frames. A subclass says what is spawned.
class ParticleEnginePrerender : public base::Object {
public:
    using Item = std::shared_ptr<ParticleItemPrerender>;
    using TextureGroupList = std::vector<std::shared_ptr<ParticleTextureGroup>>;

    // Steps of `dt` seconds until `lengthPercentage` runs along the path are over, at the speed that the debug register
    // "sparkle_speed" names in runs a second. `overflow` is kept free around each capture.
    ParticleEnginePrerender(TextureGroupList textureGroup, std::function<Item()> itemClass,
                            const base::geom::Rectangle& bounds, double dt, double lengthPercentage,
                            std::vector<base::geom::Point> spawnPath, double overflow,
                            std::shared_ptr<gpustage::texture::TextureGroup> renderGroup);

    const TextureGroupList& getTextureGroupList() const { return _textureListGroup; }

protected:
    void setUp() override;

    // Once a step, with the emitter's place and the runs done so far.
    virtual void frameSpawn(const base::geom::Point&, double /*accumulatedPercentage*/) {}
    Item spawn();

    base::geom::Rectangle _renderBounds;

private:
    void step(double accumulatedPercentage);
    void capture(ParticleTextureGroup& range);

    TextureGroupList _textureListGroup;
    std::function<Item()> _itemClass;
    double _dt;
    double _lengthPercentage;
    std::vector<base::geom::Point> _spawnPath;
    double _pathLength;
    double _overflow;
    std::shared_ptr<gpustage::texture::TextureGroup> _renderGroup;

    std::vector<Item> _activeList;
    std::vector<Item> _poolList;
    std::shared_ptr<platform::drawing::DisplayContainer> _container;
    std::shared_ptr<platform::drawing::DisplayContainer> _innerContainer;
    std::optional<base::geom::Point> _position;
    std::optional<base::geom::Point> _prevPosition;
};

}  // namespace zel::particle
