/*
 * Holds the state of one pack and lets others follow it through a promise, a progress value and a
 * loaded flag. Textures, fonts and sounds are null or empty until the download has arrived.
 */
#pragma once
#include "main/genericassets/helpers/GenericAssetResources.h"
#include "main/loading/IProgressLoader.h"
#include "main/loading/res/IResLoaderFactory.h"
#include "main/voiceover/VoiceOverSoundEngine.h"

namespace client::genericassets::models {

// One asset pack: an atlas and sounds that the server names and the content server delivers while the game runs. It is
// loaded once.
class GenericAssetsModelVO : public Object, public loading::IProgressLoader {
public:
    using Font = std::shared_ptr<const zel::gpustage::texture::allocator::atlas::BinaryBitmapFont>;
    using Fonts = std::map<std::string, Font>;

    // None of these is owned. They have to outlive the pack, whose sound handlers use the event
    // bus long after loading.
    struct Services {
        loading::res::IResLoaderFactory& resLoaderFactory;
        TextureManager& textureManager;
        const app::settings::AppSettings& appSettings;
        EventDispatcher& eventBus;
        MusicEngine& musicEngine;
        SFXEngine& sfxEngine;
        VoiceOverSoundEngine& voiceOverEngine;
    };

    GenericAssetsModelVO(std::string assetID, const Services& services)
        : _assetID(std::move(assetID)), _services(services) {}

    Promise<bool> load(unsigned loadFailMax = 0);  // rejected with the reason
    void destroy();                                // its files go too

    const std::string& assetID() const { return _assetID; }
    bool isLoaded() const { return _isLoaded; }
    double loadProgress() const override { return _loadProgress; }
    // Already set while the sounds are being loaded, before the atlas is in; isLoaded() tells when
    // it can be used.
    const std::shared_ptr<TextureGroup>& textureGroup() const { return _textureGroup; }
    const Fonts& bitmapFonts() const { return _bitmapFonts; }

    // Once it is loaded.
    bool hasSound(const std::string& relativeURL) const { return _sounds && _sounds->hasSound(relativeURL); }
    // Unlike hasSound(), this needs _sounds to exist, so ask isLoaded() first.
    void play(const std::string& relativeURL) { _sounds->playSound(relativeURL); }
    void stop(const std::string& relativeURL) { _sounds->stopSound(relativeURL); }

private:
    using Pack = loading::res::IResLoader::Pack;

    void downloadedH(const Pack& pack);
    void loadSounds(const Pack& pack);

    const std::string _assetID;
    // A copy of the struct, so the pack doesn't depend on the command that created it.
    const Services _services;
    std::shared_ptr<loading::res::IResLoader> _loader;
    std::shared_ptr<TextureGroup> _textureGroup;
    std::shared_ptr<helpers::GenericAssetResources> _sounds;
    Fonts _bitmapFonts;
    // One deferred serves the pack's whole life, which is why load() is meant for a single call.
    Deferred<bool> _ready;
    double _loadProgress = 0;
    // True from a successful downloadedH() until destroy().
    bool _isLoaded = false;
};

}  // namespace client::genericassets::models
