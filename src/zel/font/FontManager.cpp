/*
 * Spreads a request over one cache item for each URL, and every item answers it through
 * completeItem().
 */
#include "zel/font/FontManager.h"

#include "zel/font/CacheItem.h"
#include "zel/font/FontRequest.h"

namespace zel::font {

FontManager::FontManager() = default;
FontManager::~FontManager() = default;

void FontManager::executeRequest(const std::shared_ptr<FontRequest>& request) {
    // A copy, because listeners run during this call and may clear the pointer that the caller
    // passed by reference.
    const std::shared_ptr<FontRequest> held = request;
    const std::vector<std::string> urls = held->getUrlList();
    const std::vector<std::string> names = held->getNameList();
    if (urls.empty()) return held->completeItem();

    for (std::size_t i = 0; i < urls.size(); ++i) {
        std::unique_ptr<CacheItem>& item = _items[urls[i]];
        if (item && item->isLoaded()) {
            held->completeItem();
            continue;
        }
        // An item that is neither loaded nor loading has failed, so it is replaced and fetched
        // anew.
        const bool isNew = !item || !item->isLoading();
        if (isNew) item = std::make_unique<CacheItem>(urls[i], names[i]);
        // The request must be waiting before load(), in case the load ends at once.
        item->addRequest(held);
        if (isNew) item->load();
    }
}

}  // namespace zel::font
