/*
 * Collects a loader for each sound that the package has, then starts them together and counts them
 * down to one signal. preload() must come first, as the lookup uses its request, and loadSound()
 * throws once startLoad() has run. A failed load counts like a finished one, so it doesn't hold up
 * the signal.
 */
#include "machine/MachineResources.h"

#include "zel/cache/request/ResourceCacheRequest.h"
#include "zel/file/SoundLoader.h"
#include "zel/sound/SoundEngine.h"

namespace machine {

std::shared_ptr<SoundItem> MachineResources::loadSound(SoundEngine& engine, const std::string& relativeUrl,
                                                       double volume, int playCount) {
    if (_isLoadStarted) throw base::Error("Load already started, cannot add more sounds");
    if (relativeUrl.empty() || !_assetsRequest->hasContentFile(relativeUrl)) return nullptr;

    const auto loader = zel::file::SoundLoader::fromUrl(_assetsRequest->getContentUrl(relativeUrl));
    loader->signalComplete.addOnce(this, &MachineResources::soundSettledH);
    loader->signalError.addOnce(this, &MachineResources::soundSettledH);
    _loaders.push_back(loader);
    return engine.createItem(loader->getSound(), volume, playCount);
}

std::vector<std::shared_ptr<SoundItem>> MachineResources::loadSeries(SoundEngine& engine, const std::string& stem,
                                                                     int playCount) {
    std::vector<std::shared_ptr<SoundItem>> series;
    while (auto sound = loadSound(engine, stem + std::to_string(series.size() + 1) + ".somesfx", 1, playCount)) {
        series.push_back(std::move(sound));
    }
    return series;
}

void MachineResources::startLoad() {
    const Hold hold(*this);
    _isLoadStarted = true;
    // With 3 loaders this is 4, so even if all settle inside load(), the last call below completes
    // the count. With none it is 1, and that call alone does.
    _waitingFor = _loaders.size() + 1;  // and for the end of this loop
    for (const auto& loader : std::exchange(_loaders, {})) loader->load();
    soundSettledH();
}

void MachineResources::soundSettledH() {
    if (--_waitingFor > 0) return;
    // Set before the signal, so that its listeners find isLoaded() true.
    _isLoaded = true;
    signalLoadComplete.dispatch();
}

}  // namespace machine
