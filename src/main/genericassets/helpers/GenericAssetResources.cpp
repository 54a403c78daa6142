/*
 * Turns the sound files of a pack's folders into engine items, stored by their path in the pack,
 * and plays or stops them by a relative name. A name that is not found is logged and signalled,
 * not thrown.
 */
#include "main/genericassets/helpers/GenericAssetResources.h"

#include "zel/file/SoundLoader.h"
#include "zel/sound/SoundEngine.h"

namespace client::genericassets::helpers {

void GenericAssetResources::loadSoundsIntoEngine(const std::string& relativePath, SoundEngine& soundEngine, bool loop) {
    // As a play count 0 repeats without end: music comes with loop set and gets 0, an effect gets
    // 1.
    constexpr int FOR_EVER = 0;
    for (const std::string& path : _request->getFileList(_assetID + relativePath)) {
        if (!_request->hasContentFile(path)) continue;
        const auto loader = zel::file::SoundLoader::fromUrl(_request->getContentUrl(path));
        loader->load();
        _sounds[path] = soundEngine.createItem(loader->getSound(), 1, loop ? FOR_EVER : 1);
    }
}

std::shared_ptr<SoundItem> GenericAssetResources::find(const std::string& relativeURL) const {
    // The empty folder lets "sfxEngine/a.somesfx" match as given, while a bare "a.somesfx" is
    // found one step later.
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
    // The map is emptied first, so a listener that reacts to a stop finds no sounds here.
    for (const auto& [path, item] : std::exchange(_sounds, {})) item->stop();
}

}  // namespace client::genericassets::helpers
