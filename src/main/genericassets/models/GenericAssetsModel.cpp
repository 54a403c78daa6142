#include "main/genericassets/models/GenericAssetsModel.h"

#include "main/app/events/AppEvent.h"
#include "main/genericassets/events/GenericAssetsEvent.h"

namespace client::genericassets::models {

using events::GenericAssetsEvent;

void GenericAssetsModel::setUp() {
    _eventBus.add(app::events::AppEvent::SOFT_RESET, this, &GenericAssetsModel::softResetH);
}

GenericAssetsModel::Pack GenericAssetsModel::getGenericAssetVOByAssetID(const std::string& assetID) const {
    const auto found = std::ranges::find(_packs, assetID, &GenericAssetsModelVO::assetID);
    if (found != _packs.end()) return *found;
    Log::debug(this, assetID + " not loaded");
    return nullptr;
}

void GenericAssetsModel::remove(const std::string& assetID) {
    const Pack pack = getGenericAssetVOByAssetID(assetID);
    // A view that closes on the news asks for the pack to be unloaded once more.
    if (!pack || std::ranges::count(_leaving, pack) > 0) return;
    _leaving.push_back(pack);
    _eventBus.dispatchEvent(GenericAssetsEvent(GenericAssetsEvent::ASSETS_UNLOADED, pack->assetID()));
    std::erase(_leaving, pack);
    std::erase(_packs, pack);
    pack->destroy();
}

// A restart ends all downloads, so these packs would be loading for ever.
void GenericAssetsModel::softResetH() {
    for (const Pack& pack : std::vector(_packs)) {
        if (!pack->isLoaded()) remove(pack->assetID());
    }
}

}  // namespace client::genericassets::models
