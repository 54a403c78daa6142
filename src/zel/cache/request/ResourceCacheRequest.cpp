/*
 * Finds the files of an unpacked pack by their path inside it. The lookups go through the loader,
 * so one must have been set before they are called.
 */
#include "zel/cache/request/ResourceCacheRequest.h"

#include "zel/cache/loader/ResourceFileCacheLoader.h"

namespace zel::cache::request {

using loader::ResourceFileCacheLoader;

ResourceCacheRequest::ResourceCacheRequest(const std::string& url)
    : CacheRequest(url), noExtensionName(ResourceFileCacheLoader::packName(url)) {}

platform::files::Path ResourceCacheRequest::getContentFile(const std::string& path) const {
    // The pack's name is its folder: for a URL that ends in "/ui.zip", "a/b.png" becomes
    // "ui/a/b.png".
    return _loader->getRelativeFile(noExtensionName + "/" + path);
}

std::string ResourceCacheRequest::getContentUrl(const std::string& path) const {
    return platform::files::toUrl(getContentFile(path));
}

bool ResourceCacheRequest::hasContentFile(const std::string& path) const {
    return platform::files::exists(getContentFile(path));
}

std::optional<std::string_view> ResourceCacheRequest::getContentBytes(const std::string& path) const {
    return _loader->getRelativeBytes(path);
}

std::vector<std::string> ResourceCacheRequest::getFileList(const std::string& folder) const {
    return _loader->getFileList(folder, noExtensionName);
}

std::shared_ptr<loader::CacheLoader> ResourceCacheRequest::createLoader(const std::string& url) {
    return base::create<ResourceFileCacheLoader>(url);
}

void ResourceCacheRequest::removeIfDamaged(const Path& cacheFile) {
    // Only the cache file goes, and the unpacked files stay. That is enough, as it is the cache
    // file that vouches for the pack.
    if (!ResourceFileCacheLoader::isWhole(cacheFile)) platform::files::remove(cacheFile);
}

}  // namespace zel::cache::request
