#pragma once
#include "main/loading/ztex/IZTexLoader.h"
#include "main/textures/TextureLoaderFactory.h"
#include "zel/cache/CacheRequestFactory.h"

namespace client::loading::ztex {

// Loads an archive through the file cache. An atlas that an earlier run has unpacked is taken as it is.
class RtZTexLoader : public IZTexLoader {
public:
    struct Services {
        IFileManager& fileManager;
        zel::cache::CacheRequestFactory& requestFactory;
        TextureManager& textureManager;
        TextureLoaderFactory& textureLoaderFactory;
    };

    explicit RtZTexLoader(const Services& services) : _services(services) {}

    Promise<std::shared_ptr<TextureGroup>> load(const std::string& path) override;

private:
    void downloadedH();
    void failedH();

    const Services _services;
    std::string _name;
    std::shared_ptr<zel::cache::request::BinaryCacheRequest> _request;
    std::shared_ptr<TextureLoader> _textureLoader;
    Deferred<std::shared_ptr<TextureGroup>> _loaded;
};

}  // namespace client::loading::ztex
