/*
 * Looks a picture up by its factory's id and has it drawn only if there is none yet.
 */
#include "main/textures/TextureCache.h"

#include "main/textures/ITextureSourceFactory.h"

namespace client::textures {

TextureCache::Texture TextureCache::getTextureFromSourceFactory(const ITextureSourceFactory& factory) {
    // If drawing throws, the entry stays empty and the next call tries again.
    Texture& texture = _textures[factory.id()];
    if (!texture) texture = _group.createTexture(factory.produce());
    return texture;
}

}  // namespace client::textures
