#pragma once
#include "Vocabulary.h"
#include "zel/cache/request/ResourceCacheRequest.h"

namespace client::loading::res {

// Fetches one resource pack, and unpacks the atlas in it. It loads for as long as it is held.
class IResLoader : public Object {
public:
    using Pack = std::shared_ptr<zel::cache::request::ResourceCacheRequest>;

    // The atlas is then the pack's file contentName/PACK.tex. Rejected with the download's error, once more than
    // `loadFailMax` replies were bad or there is no space; a network that fails is tried for ever.
    virtual Promise<Pack> load(const std::string& path, const std::string& contentName, unsigned loadFailMax = 1) = 0;
    virtual void destroyFile() = 0;  // deletes the pack from the cache

    Signal<double> signalProgress;  // of the download, 0 to 1, with every tick until it is settled
};

}  // namespace client::loading::res
