#pragma once
#include <optional>

#include "zel/cache/request/CacheRequest.h"

namespace zel::cache::request {

// A resource pack: many files in one download, asked for by their path in the pack. Sounds packed as MP3 go by the
// extension "somesfx".
class ResourceCacheRequest : public CacheRequest {
public:
    explicit ResourceCacheRequest(const std::string& url);

    const std::string noExtensionName;  // the pack's folder beside its cache file

    // Once the request was executed.
    Path getContentFile(const std::string& path) const;
    std::string getContentUrl(const std::string& path) const;
    bool hasContentFile(const std::string& path) const;
    std::optional<std::string_view> getContentBytes(const std::string& path) const;  // of a loader that holds them
    bool hasContentByte(const std::string& path) const { return getContentBytes(path).has_value(); }
    std::vector<std::string> getFileList(const std::string& folder) const;

    std::shared_ptr<loader::CacheLoader> createLoader(const std::string& url) override;

    // Takes a damaged pack out of the cache, so that it is fetched again. It reads all of the files: work for another
    // thread, before the request is executed.
    static void removeIfDamaged(const Path& cacheFile);
};

}  // namespace zel::cache::request
