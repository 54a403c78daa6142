#pragma once
#include <map>
#include <string>
#include <string_view>

#include "platform/files/Files.h"
#include "zel/cache/CacheEngine.h"

namespace zel::cache {

// The file cache: one folder of downloaded files, each named after its URL. A file that is there completes its requests
// at once; files that ship with the application stand in for downloads.
class FileCacheEngine : public CacheEngine {
public:
    using Path = platform::files::Path;

    static constexpr std::uint64_t RESERVE = 6'291'456;  // bytes of the volume that downloads never get

    explicit FileCacheEngine(Path baseLocation) : _baseLocation(std::move(baseLocation)) {}

    void execute(const std::shared_ptr<request::CacheRequest>& request) override;

    // With `signal` the owner is asked to make room before the answer is no.
    bool checkFreeSpace(std::uint64_t bytes, bool signal = false) override;
    double getAllocatedFreeSpaceAvailable() const;

    // Every URL that contains the key is served from the file.
    void registerLocalFile(const std::string& key, const Path& file) { _localFiles[key] = file; }
    void unregisterAllLocalFiles() { _localFiles.clear(); }

    const Path& getBaseLocation() const { return _baseLocation; }
    Path getCacheFolder(std::string_view path) const { return _baseLocation / path; }
    Path getCacheFile(std::string_view url) const;
    Path getFile(std::string_view url) const;  // of a download its cache file, of anything else the file itself

    // Whether a name in the cache folder belongs to somebody else: the logs, the interface, the settings.
    static bool isReserved(std::string_view name);

    signals::Signal<std::uint64_t> signalLowSpace;

protected:
    virtual std::uint64_t freeSpace() const { return platform::files::freeSpace(_baseLocation); }

private:
    Path targetOf(const request::CacheRequest& request, const std::string& location) const;

    Path _baseLocation;
    std::map<std::string, Path> _localFiles;
};

}  // namespace zel::cache
