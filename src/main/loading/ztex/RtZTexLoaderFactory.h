/*
 * Gives each caller of produce its own RtZTexLoader, so that the name, request and promise of one
 * load never mix with another's.
 */
#pragma once
#include "main/loading/ztex/IZTexLoaderFactory.h"
#include "main/loading/ztex/RtZTexLoader.h"

namespace client::loading::ztex {

// Makes loaders that go through the file cache.
class RtZTexLoaderFactory : public IZTexLoaderFactory {
public:
    RtZTexLoaderFactory(IFileManager& fileManager, zel::cache::CacheRequestFactory& requestFactory,
                        TextureManager& textureManager, TextureLoaderFactory& textureLoaderFactory)
        : _services{fileManager, requestFactory, textureManager, textureLoaderFactory} {}

    std::shared_ptr<IZTexLoader> produce() const override { return create<RtZTexLoader>(_services); }

private:
    // A copy goes to each loader, but its members are references: the four services must outlive
    // them.
    const RtZTexLoader::Services _services;
};

}  // namespace client::loading::ztex
