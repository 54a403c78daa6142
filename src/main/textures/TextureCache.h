#pragma once
#include "Vocabulary.h"

namespace client::textures {

class ITextureSourceFactory;

// Has each picture drawn once, and hands the same texture to whoever asks.
class TextureCache {
public:
    using Texture = std::shared_ptr<CoreTexture>;

    explicit TextureCache(TextureGroup& group) : _group(group) {}

    Texture getTextureFromSourceFactory(const ITextureSourceFactory& factory);
    void clear() { _textures.clear(); }  // after its group was cleared

private:
    TextureGroup& _group;
    std::map<std::string, Texture> _textures;
};

}  // namespace client::textures
