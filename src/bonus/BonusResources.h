#pragma once
#include "machine/Forward.h"
#include "platform/Loop.h"

namespace zel::file {
class SoundLoader;
}

namespace bonus {

// The sounds and the atlas of a bonus game, from its machine's package. Screens name their sounds; all are then read
// at once.
class BonusResources : public Object {
public:
    BonusResources(ResourceCacheRequest& assetsRequest, TextureGroup& bonusAllocator)
        : _assetsRequest(assetsRequest), _bonusAllocator(bonusAllocator) {}

    Signal<> signalLoaded;  // once, and never inside load()

    // "bonus/GameWin.somesfx". Never null: what the package lacks is silence. A `playCount` of 0 loops.
    std::shared_ptr<SoundItem> loadSound(SoundEngine& soundEngine, const std::string& relativeUrl, double volume = 1,
                                         int playCount = 1);
    void load();
    bool isLoaded() const { return _isLoaded; }

    TextureGroup& getBonusAllocator() const { return _bonusAllocator; }
    // An id that the atlas lacks is an error.
    std::shared_ptr<CoreTexture> getBonusTexture(const std::string& id) const;
    std::shared_ptr<Quad2d> createQuad(const std::string& id) const;
    std::shared_ptr<AtlasMovie2d> createMovie(const std::string& id, double fps, bool loop = false) const;  // ID_0, ...
    std::shared_ptr<AtlasAnimation2d> createAnimation(const std::string& id, bool loop = true) const;

private:
    void settledH();
    void failedH();

    ResourceCacheRequest& _assetsRequest;
    TextureGroup& _bonusAllocator;
    std::vector<std::shared_ptr<zel::file::SoundLoader>> _loaders;
    platform::Timer _afterLoad;
    std::size_t _waitingFor = 0;
    bool _isLoaded = false;
    bool _hasFailed = false;
};

}  // namespace bonus
