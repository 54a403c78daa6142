#pragma once
#include <map>
#include <memory>
#include <string>

namespace zel::gpustage::texture {
class CoreTexture;
class TextureGroup;
}  // namespace zel::gpustage::texture

namespace client::textures {

class ITextureSourceFactory;

// Has each picture drawn once, and hands the same texture to whoever asks.
class TextureCache {
public:
    using Texture = std::shared_ptr<zel::gpustage::texture::CoreTexture>;

    explicit TextureCache(zel::gpustage::texture::TextureGroup& group) : _group(group) {}

    Texture getTextureFromSourceFactory(const ITextureSourceFactory& factory);
    void clear() { _textures.clear(); }  // after its group was cleared

private:
    zel::gpustage::texture::TextureGroup& _group;
    std::map<std::string, Texture> _textures;
};

}  // namespace client::textures
