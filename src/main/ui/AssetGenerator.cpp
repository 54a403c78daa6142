/*
 * Loads one movie through a request and keeps weak references to the placeholders made from it.
 * Placeholders may be asked for before or after loading: when the request completes,
 * displayInternal() offers the picture to those still alive, and one that enters the layout later
 * fetches it by itself.
 */
#include "main/ui/AssetGenerator.h"

#include "main/Core.h"
#include "main/managers/files/IFileManager.h"
#include "zel/cache/request/VcpCacheRequest.h"

namespace client::ui {

AssetGenerator::AssetGenerator(const std::string& url, double scaleFactor)
    : _request(create<zel::cache::request::VcpCacheRequest>(url)), _scaleFactor(scaleFactor) {}

void AssetGenerator::setUp() {
    // Listen before starting the request, so that a completion during execute() is not missed.
    _request->signalVcpComplete.add(this, &AssetGenerator::loadedH);
    Core::fileManager->execute(_request);
}

bool AssetGenerator::isLoaded() const {
    return _request->isLoaded();
}

void AssetGenerator::loadedH() {
    Log::debug(this, "loaded", "url", _request->getUrl());
    displayInternal();
}

std::shared_ptr<AssetGeneratorItem> AssetGenerator::getAsset(const std::string& definitionName,
                                                             TextureGroup& textureGroup,
                                                             AssetGeneratorItem::Effects effects, bool removeRef) {
    Log::debug(this, "getAsset", "name", definitionName);
    const auto item =
        create<AssetGeneratorItem>(definitionName, _request, textureGroup, _scaleFactor, std::move(effects));
    if (removeRef) {
        // The display's signal holds this callback, so a strong reference in it would let the
        // placeholder keep itself alive.
        item->getDisplay()->signalRemoved.addOnce(this, [this, weak = std::weak_ptr(item)] {
            if (const auto removed = weak.lock()) removeAsset(*removed);
        });
    }
    std::erase_if(_items, [](const auto& held) { return held.expired(); });
    _items.push_back(item);
    return item;
}

void AssetGenerator::displayInternal() {
    Log::debug(this, "displayInternal");
    // Walk a copy, because callLayoutFunction() notifies listeners, and one that calls getAsset()
    // or removeAsset() changes _items during the loop.
    for (const auto& held : std::vector(_items)) {
        if (const auto item = held.lock()) item->callLayoutFunction();
    }
}

void AssetGenerator::removeAsset(AssetGeneratorItem& item) {
    // Only an item still in the list is destroyed, so a second removal does nothing.
    if (std::erase_if(_items, [&](const auto& held) { return held.lock().get() == &item; }) > 0) item.destroy();
}

}  // namespace client::ui
