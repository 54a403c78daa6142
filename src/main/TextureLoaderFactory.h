/*
 * Hands out loaders that share one file manager, while the caller chooses the texture group and
 * whether atlases already unpacked are used again.
 */
#pragma once
#include "Vocabulary.h"
#include "main/TextureLoader.h"

namespace client {

// Makes loaders for textures that were downloaded.
class TextureLoaderFactory {
public:
    explicit TextureLoaderFactory(managers::files::IFileManager& fileManager) : _fileManager(fileManager) {}

    std::shared_ptr<TextureLoader> produce(std::shared_ptr<TextureLoader::Group> textureGroup, bool useCacheBreaker) {
        return create<TextureLoader>(std::move(textureGroup), useCacheBreaker, _fileManager);
    }

private:
    // Held by reference, so it must outlive the factory.
    managers::files::IFileManager& _fileManager;
};

}  // namespace client
