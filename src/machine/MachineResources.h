#pragma once
#include "machine/Forward.h"

namespace zel::file {
class SoundLoader;
}

namespace machine {

// Loads the sounds of a machine's package. Components name theirs while the machine loads; all are then read at once.
class MachineResources : public Object {
public:
    void preload(std::shared_ptr<ResourceCacheRequest> assetsRequest) { _assetsRequest = std::move(assetsRequest); }
    ResourceCacheRequest& getAssetsRequest() const { return *_assetsRequest; }

    // Null where the package has no such file: "machine/ReelStop.somesfx". A broken one stays silent.
    std::shared_ptr<SoundItem> loadSound(SoundEngine& engine, const std::string& relativeUrl, double volume = 1,
                                         int playCount = 1);
    // "machine/Win" gives Win1, Win2 and so on, up to the first that is missing.
    std::vector<std::shared_ptr<SoundItem>> loadSeries(SoundEngine& engine, const std::string& stem, int playCount = 1);

    void startLoad();
    bool isLoaded() const { return _isLoaded; }
    Signal<> signalLoadComplete;  // once; inside startLoad() if there is nothing to wait for

private:
    void soundSettledH();

    std::shared_ptr<ResourceCacheRequest> _assetsRequest;
    std::vector<std::shared_ptr<zel::file::SoundLoader>> _loaders;
    std::size_t _waitingFor = 0;
    bool _isLoadStarted = false;
    bool _isLoaded = false;
};

}  // namespace machine
