#pragma once
#include "Vocabulary.h"
#include "main/loading/res/IResLoader.h"
#include "zel/file/SoundLoader.h"

namespace client::genericassets::helpers {

// The sounds of one asset pack. Register them, then start the load; each can be played at once.
class GenericAssetResources : public Object {
public:
    static constexpr int FOR_EVER = 0;  // as a play count

    GenericAssetResources(std::string assetID, loading::res::IResLoader::Pack assetsRequest)
        : _assetID(std::move(assetID)), _request(std::move(assetsRequest)) {}

    const loading::res::IResLoader::Pack& getAssetsRequest() const { return _request; }

    void loadSoundsIntoEngine(const std::string& relativePath, SoundEngine& soundEngine, bool loop);
    // Null if the pack has no such file.
    std::shared_ptr<SoundItem> loadSound(SoundEngine& soundEngine, const std::string& relativeUrl, double volume = 1,
                                         int playCount = 1);
    void startLoad();
    bool isLoaded() const { return _isLoaded; }

    // A bare file name is looked for among the effects first, then the music, then the voices.
    bool hasSound(const std::string& relativeURL) const { return find(relativeURL) != nullptr; }
    void playSound(const std::string& relativeURL);
    void stopSound(const std::string& relativeURL);
    void destroy();  // stops what plays

    Signal<> signalLoadComplete;
    Signal<SoundItem&> signalSoundComplete;  // also when it was stopped
    Signal<> signalSoundUnFound;

private:
    std::shared_ptr<SoundItem> find(const std::string& relativeURL) const;
    std::shared_ptr<SoundItem> findOrTell(const std::string& relativeURL);
    void soundLoadedH();
    void soundCompleteH(SoundItem& item) { signalSoundComplete.dispatch(item); }

    const std::string _assetID;
    const loading::res::IResLoader::Pack _request;
    std::map<std::string, std::shared_ptr<SoundItem>> _sounds;  // by their path in the pack
    std::vector<std::shared_ptr<zel::file::SoundLoader>> _loaders;
    bool _loadStarted = false;
    bool _isLoaded = false;
};

}  // namespace client::genericassets::helpers
