#pragma once
#include "Vocabulary.h"
#include "zel/cache/loader/ResourceFileCacheLoader.h"

namespace client::loading::res {

// The download of a pack that, if no bad reply is allowed, gives up at once instead of after the wait for a retry.
class RTResourceFileCacheLoader : public zel::cache::loader::ResourceFileCacheLoader {
public:
    using ResourceFileCacheLoader::ResourceFileCacheLoader;

protected:
    void handleBadResponse(const platform::net::HttpStatus& status) override {
        if (maxFails() == 0) return giveUp(ERROR_LOAD_ERROR);
        ResourceFileCacheLoader::handleBadResponse(status);
    }
};

}  // namespace client::loading::res
