/*
 * Gathers sound loaders while screens ask for their sounds, starts them together in load(), and
 * counts completions until signalLoaded can go out. loadSound() therefore belongs before load(): a
 * loader added afterwards is neither started nor counted. The other methods look up the atlas by
 * id and wrap what they find in new display objects.
 */
#include "bonus/BonusResources.h"

#include "main/Core.h"
#include "zel/cache/request/ResourceCacheRequest.h"
#include "zel/file/SoundLoader.h"
#include "zel/sound/SoundEngine.h"

namespace bonus {

std::shared_ptr<SoundItem> BonusResources::loadSound(SoundEngine& soundEngine, const std::string& relativeUrl,
                                                     double volume, int playCount) {
    // A file missing from the package gets an item without a sound and no loader, so it does not
    // delay loading.
    if (!_assetsRequest.hasContentFile(relativeUrl)) return soundEngine.createItem(nullptr, volume, playCount);
    const auto loader = zel::file::SoundLoader::fromUrl(_assetsRequest.getContentUrl(relativeUrl));
    loader->signalComplete.addOnce(this, &BonusResources::settledH);
    loader->signalError.addOnce(this, &BonusResources::failedH);
    _loaders.push_back(loader);
    return soundEngine.createItem(loader->getSound(), volume, playCount);
}

void BonusResources::load() {
    // Three loaders make this 4, none makes it 1. The extra count is released by the timer, so
    // signalLoaded stays out of load() even if every loader completes at once.
    _waitingFor = _loaders.size() + 1;  // and for the end of this call
    _afterLoad.once(0ms, [this] { settledH(); });
    for (const auto& loader : std::exchange(_loaders, {})) loader->load();
}

void BonusResources::settledH() {
    if (--_waitingFor > 0) return;
    _isLoaded = true;
    signalLoaded.dispatch();
}

void BonusResources::failedH() {
    // The exchange lets the first failure alone raise the error, however many files fail.
    // _waitingFor is left untouched here.
    if (!std::exchange(_hasFailed, true)) Core::fileMissingError();
}

std::shared_ptr<CoreTexture> BonusResources::getBonusTexture(const std::string& id) const {
    return _bonusAllocator.getTextureId(id);
}

std::shared_ptr<Quad2d> BonusResources::createQuad(const std::string& id) const {
    return GpuHelper::quad2dFromTexture(getBonusTexture(id));
}

std::shared_ptr<AtlasMovie2d> BonusResources::createMovie(const std::string& id, double fps, bool loop) const {
    auto frames = _bonusAllocator.getTextureList(id);
    if (frames.empty()) throw base::Error("Atlas missing texture: " + id + "_0");
    return create<AtlasMovie2d>(std::move(frames), fps, loop);
}

std::shared_ptr<AtlasAnimation2d> BonusResources::createAnimation(const std::string& id, bool loop) const {
    auto animation = _bonusAllocator.getAnimation(id);
    if (!animation) throw base::Error("Atlas missing animation: " + id);
    return create<AtlasAnimation2d>(std::move(animation), loop);
}

}  // namespace bonus
