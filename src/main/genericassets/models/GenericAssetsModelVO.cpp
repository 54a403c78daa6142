/*
 * Brings a pack from its id to usable textures, fonts and sounds. load() starts the download and
 * returns a promise; downloadedH builds everything from the unpacked content and settles it.
 * destroy() undoes this, whatever stage was reached.
 */
#include "main/genericassets/models/GenericAssetsModelVO.h"

#include "main/app/settings/AppSettings.h"
#include "main/genericassets/events/GenericAssetsSoundItemEvent.h"
#include "main/genericassets/helpers/GenericAssetsName.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::genericassets::models {

using events::GenericAssetsSoundItemEvent;

namespace {

constexpr double ALL_BUT_UNPACKED = 0.99;  // at 1 the game would start without the pack

}  // namespace

Promise<bool> GenericAssetsModelVO::load(unsigned loadFailMax) {
    // Refused before a loader is made, so destroy() has no file to delete for such an id.
    const std::optional<std::string> name = helpers::genericAssetsName(_assetID);
    if (!name) {
        _ready.reject("The id is no plain word");
        return _ready.promise();
    }
    const std::string folder = _services.appSettings.getTextureAssetPath() + "genericBuilder/" + _assetID + "/";
    _loader = _services.resLoaderFactory.produce();
    // A share of 0.5 is kept, a share of 1 is stored as 0.99; the full 1 is left to downloadedH.
    _loader->signalProgress.add(this, [this](double share) { _loadProgress = std::min(share, ALL_BUT_UNPACKED); });
    _loader->load(folder + *name + ".res", _assetID, loadFailMax)
        .then(this, &GenericAssetsModelVO::downloadedH)
        .otherwise(this, [this](const Value& error) { _ready.reject(error); });
    return _ready.promise();
}

void GenericAssetsModelVO::downloadedH(const Pack& pack) {
    const std::string& name = pack->noExtensionName;
    try {
        // A group that the manager already holds under this name is used again.
        _textureGroup = _services.textureManager.getTextureGroupByID(name);
        if (!_textureGroup) _textureGroup = _services.textureManager.createTextureGroup(name);
        loadSounds(pack);
        _textureGroup->loadAtlasFromFile(pack->getContentFile(_assetID + "/" + name + ".tex").string());
    } catch (const base::Error& error) {
        // _isLoaded stays false here, and the load command's failedH then removes the pack, which
        // destroys the group made above.
        return _ready.reject(error.what());
    }
    _bitmapFonts = _textureGroup->getFonts();
    // Flag and progress are set before the promise and the signal, so that listeners find a
    // finished pack.
    _isLoaded = true;
    _loadProgress = 1;
    _ready.resolve(true);
    signalComplete.dispatch();
}

void GenericAssetsModelVO::loadSounds(const Pack& pack) {
    _sounds = create<helpers::GenericAssetResources>(_assetID, pack);
    _sounds->loadSoundsIntoEngine("/sounds/musicEngine", _services.musicEngine, true);
    _sounds->loadSoundsIntoEngine("/sounds/sfxEngine", _services.sfxEngine, false);
    _sounds->loadSoundsIntoEngine("/sounds/voiceOverSoundEngine", _services.voiceOverEngine, false);
    // COMPLETE carries the item but an empty path; UNFOUND carries the pack's id alone.
    _sounds->signalSoundComplete.add(this, [this](SoundItem& item) {
        _services.eventBus.dispatchEvent(
            GenericAssetsSoundItemEvent(GenericAssetsSoundItemEvent::COMPLETE, _assetID, {}, sharedFrom(&item)));
    });
    _sounds->signalSoundUnFound.add(this, [this] {
        _services.eventBus.dispatchEvent(GenericAssetsSoundItemEvent(GenericAssetsSoundItemEvent::UNFOUND, _assetID));
    });
}

void GenericAssetsModelVO::destroy() {
    // Cleared first, so listeners told of a stopped sound no longer see a loaded pack.
    _isLoaded = false;
    if (_textureGroup) _textureGroup->destroy();
    if (_loader) std::exchange(_loader, nullptr)->destroyFile();
    if (_sounds) _sounds->destroy();
}

}  // namespace client::genericassets::models
