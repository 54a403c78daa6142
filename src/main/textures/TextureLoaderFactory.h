/*
 * Passes its one file manager on to each loader it makes; the group and the cache choice come with
 * the call. The manager is held by reference and has to outlive the factory.
 */
#pragma once
#include "Vocabulary.h"
#include "main/textures/TextureLoader.h"

namespace client::textures {

// Makes loaders for textures that were downloaded.
class TextureLoaderFactory {
public:
    explicit TextureLoaderFactory(IFileManager& fileManager) : _fileManager(fileManager) {}

    std::shared_ptr<TextureLoader> produce(std::shared_ptr<TextureLoader::Group> textureGroup, bool useCacheBreaker) {
        return create<TextureLoader>(std::move(textureGroup), useCacheBreaker, _fileManager);
    }

private:
    IFileManager& _fileManager;
};

}  // namespace client::textures

using client::textures::TextureLoaderFactory;
