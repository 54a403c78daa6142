#pragma once
#include "main/loading/res/RTResourceFileCacheLoader.h"
#include "zel/cache/request/ResourceCacheRequest.h"

namespace client::loading::res {

// Asks for a resource pack, and says how many bad replies it puts up with.
class RTResourceCacheRequest : public zel::cache::request::ResourceCacheRequest {
public:
    RTResourceCacheRequest(const std::string& url, unsigned loadFailMax)
        : ResourceCacheRequest(url), _loadFailMax(loadFailMax) {}

    std::string_view getError() const { return _loader->getError(); }  // after signalLoadError

    std::shared_ptr<zel::cache::loader::CacheLoader> createLoader(const std::string& url) override {
        return create<RTResourceFileCacheLoader>(url, _loadFailMax);
    }

private:
    const unsigned _loadFailMax;
};

}  // namespace client::loading::res
