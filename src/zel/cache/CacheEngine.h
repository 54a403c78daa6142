#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <unordered_set>
#include <vector>

#include "base/Object.h"
#include "zel/signals/Signal.h"

namespace zel::cache::loader {
class CacheLoader;
}
namespace zel::cache::request {
class CacheRequest;
}

namespace zel::cache {

// Holds the loaders whose downloads are under way, one for each location, and decides which of them may transfer now.
// Between its two network signals at least one is listed.
class CacheEngine : public base::Object {
public:
    ~CacheEngine() override;

    // Holds, or lets go, the loaders whose requests all carry paused tags.
    void pauseTag(const std::string& tag);
    void unpauseTag(const std::string& tag);
    void setDownloadSource(unsigned mask);  // where downloads may come from now

    virtual void execute(const std::shared_ptr<request::CacheRequest>& /*request*/) {}
    virtual bool checkFreeSpace(std::uint64_t /*bytes*/, bool /*signal*/ = false) { return true; }

    void applyDownloadConditions();  // after every change of a loader's requests
    void cancelLoader(loader::CacheLoader& loader);
    void cancel(bool cancelLoader = false);  // drops all requests, and with the flag the transfers too

    signals::Signal<CacheEngine&> signalNetworkStart;
    signals::Signal<CacheEngine&> signalNetworkStop;
    signals::Signal<loader::CacheLoader&> signalLoaderComplete;

protected:
    loader::CacheLoader* findLoader(const std::string& location) const;
    void listLoader(const std::shared_ptr<loader::CacheLoader>& loader);

private:
    void loaderCompleteH(loader::CacheLoader& loader);
    bool isHeld(const loader::CacheLoader& loader, const std::unordered_set<std::string>& activeTags) const;

    std::vector<std::shared_ptr<loader::CacheLoader>> _loaders;
    std::unordered_set<std::string> _pausedTags;
    unsigned _source = 0xFFFFFFFF;
};

}  // namespace zel::cache
