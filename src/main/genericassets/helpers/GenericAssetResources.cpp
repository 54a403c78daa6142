#include "main/genericassets/helpers/GenericAssetResources.h"

#include "zel/sound/SoundEngine.h"

namespace client::genericassets::helpers {

using zel::file::SoundLoader;

void GenericAssetResources::loadSoundsIntoEngine(const std::string& relativePath, SoundEngine& soundEngine, bool loop) {
    for (const std::string& path : _request->getFileList(_assetID + relativePath)) {
        loadSound(soundEngine, path, 1, loop ? FOR_EVER : 1);
    }
}

std::shared_ptr<SoundItem> GenericAssetResources::loadSound(SoundEngine& soundEngine, const std::string& relativeUrl,
                                                            double volume, int playCount) {
    if (_loadStarted) throw base::Error("Load already started, cannot add more sounds");
    if (!_request->hasContentFile(relativeUrl)) return nullptr;
    const auto& loader = _loaders.emplace_back(SoundLoader::fromUrl(_request->getContentUrl(relativeUrl)));
    loader->signalComplete.add(this, &GenericAssetResources::soundLoadedH);
    return _sounds[relativeUrl] = soundEngine.createItem(loader->getSound(), volume, playCount);
}

void GenericAssetResources::startLoad() {
    _loadStarted = true;
    for (const auto& loader : _loaders) loader->load();
}

void GenericAssetResources::soundLoadedH() {
    if (_isLoaded || !std::ranges::all_of(_loaders, &SoundLoader::isLoaded)) return;
    _isLoaded = true;
    signalLoadComplete.dispatch();
}

std::shared_ptr<SoundItem> GenericAssetResources::find(const std::string& relativeURL) const {
    for (const char* folder : {"", "sfxEngine/", "musicEngine/", "voiceOverSoundEngine/"}) {
        const auto found = _sounds.find(_assetID + "/sounds/" + folder + relativeURL);
        if (found != _sounds.end()) return found->second;
    }
    return nullptr;
}

std::shared_ptr<SoundItem> GenericAssetResources::findOrTell(const std::string& relativeURL) {
    if (auto item = find(relativeURL)) return item;
    Log::debug(this, "could not find " + _assetID + ": " + relativeURL);
    signalSoundUnFound.dispatch();
    return nullptr;
}

void GenericAssetResources::playSound(const std::string& relativeURL) {
    const auto item = findOrTell(relativeURL);
    if (!item) return;
    item->signalComplete.add(this, &GenericAssetResources::soundCompleteH);
    item->play();
}

void GenericAssetResources::stopSound(const std::string& relativeURL) {
    if (const auto item = findOrTell(relativeURL)) item->stop();
}

void GenericAssetResources::destroy() {
    for (const auto& loader : std::exchange(_loaders, {})) loader->signalComplete.removeOwner(*this);
    for (const auto& [path, item] : std::exchange(_sounds, {})) item->stop();
}

}  // namespace client::genericassets::helpers
