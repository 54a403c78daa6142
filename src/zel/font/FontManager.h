#pragma once
#include <map>
#include <memory>
#include <string>

namespace zel::font {

class CacheItem;
class FontRequest;

// Loads faces that come as files of their own: each once, however many ask for it, and for good. One that failed
// is fetched again for the next who asks.
class FontManager {
public:
    FontManager();
    ~FontManager();

    // The request completes when all its faces have come or failed, perhaps during this call.
    void executeRequest(const std::shared_ptr<FontRequest>& request);

private:
    std::map<std::string, std::unique_ptr<CacheItem>> _items;  // by URL
};

}  // namespace zel::font
