#pragma once
#include "Vocabulary.h"
#include "main/loading/res/IResLoader.h"

namespace client::genericassets::helpers {

// The sounds of one asset pack. Each can be played at once, while it still loads.
class GenericAssetResources : public Object {
public:
    GenericAssetResources(std::string assetID, loading::res::IResLoader::Pack assetsRequest)
        : _assetID(std::move(assetID)), _request(std::move(assetsRequest)) {}

    void loadSoundsIntoEngine(const std::string& relativePath, SoundEngine& soundEngine, bool loop);

    // A bare file name is looked for among the effects first, then the music, then the voices.
    bool hasSound(const std::string& relativeURL) const { return find(relativeURL) != nullptr; }
    void playSound(const std::string& relativeURL);
    void stopSound(const std::string& relativeURL);
    void destroy();  // stops what plays

    Signal<SoundItem&> signalSoundComplete;  // also when it was stopped
    Signal<> signalSoundUnFound;

private:
    std::shared_ptr<SoundItem> find(const std::string& relativeURL) const;
    std::shared_ptr<SoundItem> findOrTell(const std::string& relativeURL);
    void soundCompleteH(SoundItem& item) { signalSoundComplete.dispatch(item); }

    const std::string _assetID;
    const loading::res::IResLoader::Pack _request;
    std::map<std::string, std::shared_ptr<SoundItem>> _sounds;  // by their path in the pack
};

}  // namespace client::genericassets::helpers
