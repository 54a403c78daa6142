/*
 * Answers a request from a running loader, from a file that is there, or by a new download, and
 * decides where the file is kept. execute first swaps the location for a registered local file,
 * then looks for a loader of that location to join. Failing that it makes a loader, which is
 * listed with the engine only if something has to be transferred.
 */
#include "zel/cache/FileCacheEngine.h"

#include <algorithm>
#include <array>

#include "Log.h"
#include "platform/Digest.h"
#include "zel/cache/loader/CacheLoader.h"
#include "zel/cache/request/CacheRequest.h"

namespace zel::cache {

namespace files = platform::files;
using loader::CacheLoader;
using request::CacheRequest;

void FileCacheEngine::execute(const std::shared_ptr<CacheRequest>& request) {
    std::string location = request->getUrl();
    // The first key in sorted order wins, not the longest: with "a" and "ab" registered, a URL
    // that contains "ab" gets the file of "a".
    const auto local = std::find_if(_localFiles.begin(), _localFiles.end(),
                                    [&](const auto& entry) { return location.find(entry.first) != std::string::npos; });
    const bool isLocal = local != _localFiles.end();
    if (isLocal) {
        location = files::toUrl(local->second);
        request->setLocalSource();
        Log::debug(this, "Loading local file: " + location);
    }

    if (CacheLoader* running = findLoader(location)) {
        request->setCacheLoader(sharedFrom(running));
        running->addRequest(request);
        return;
    }

    const bool isCacheable = isLocal || location.starts_with("http");
    const Path target = isCacheable ? targetOf(*request, location) : files::fromUrl(location);
    const bool isDownload = isCacheable && !request->isCached(target);
    const auto loader = request->createLoader(location);  // of a file that is there, it only tells where
    loader->setTargetFile(target);
    loader->setFileCache(*this);
    request->setCacheLoader(loader);
    if (isDownload) {
        // The request must be in before the loader is listed: listing applies the download
        // conditions, and a loader that has had no request has source 0 and would be held.
        loader->addRequest(request);
        listLoader(loader);
    } else {
        request->markComplete();
    }
}

platform::files::Path FileCacheEngine::targetOf(const CacheRequest& request, const std::string& location) const {
    const std::string& name = request.getLocalNameOverride();
    if (name.empty()) return getCacheFile(location);
    const auto target = files::below(_baseLocation, name);
    // The name is normalized first, so that "x/../logs/a.txt" is seen to begin with "logs". It is
    // then refused, and getCacheFile makes "a.txt" of it, directly in the cache folder.
    const bool isOurs = target && !isReserved(Path(name).lexically_normal().begin()->string());
    return isOurs ? *target : getCacheFile(name);
}

platform::files::Path FileCacheEngine::getCacheFile(std::string_view url) const {
    constexpr std::size_t LONGEST = 200;  // bytes that a file's name may have, with room for a suffix
    // Without a slash rfind gives npos, and npos + 1 is 0, so the whole string is taken.
    // "a/pic.png?v=2" ends as "pic.png"; "a/" leaves an empty name, and the digest of the whole
    // URL is used.
    std::string_view name = url.substr(url.rfind('/') + 1);
    name = name.substr(0, name.find('?'));
    const bool isName =
        !name.empty() && name.size() <= LONGEST && files::below(_baseLocation, name) && !isReserved(name);
    return _baseLocation / (isName ? std::string(name) : platform::md5(url));
}

platform::files::Path FileCacheEngine::getFile(std::string_view url) const {
    // Goes by the URL alone: a local name that a request brings along is not considered here.
    return url.starts_with("http") ? getCacheFile(url) : files::fromUrl(url);
}

bool FileCacheEngine::isReserved(std::string_view name) {
    constexpr std::array RESERVED = {"logs", "bin_logs", "gui", "cookie"};
    return std::find(RESERVED.begin(), RESERVED.end(), name) != RESERVED.end();
}

double FileCacheEngine::getAllocatedFreeSpaceAvailable() const {
    // Computed in doubles because it may be negative: 5,000,000 free bytes give -1,291,456, where
    // unsigned numbers would wrap round to a huge space.
    return static_cast<double>(freeSpace()) - static_cast<double>(RESERVE);
}

bool FileCacheEngine::checkFreeSpace(std::uint64_t bytes, bool signal) {
    const auto fits = [&] { return getAllocatedFreeSpaceAvailable() > static_cast<double>(bytes); };
    if (fits()) return true;
    if (!signal) return false;
    signalLowSpace.dispatch(bytes);
    // Measures the volume again, so that room made by the handlers counts.
    return fits();
}

}  // namespace zel::cache
