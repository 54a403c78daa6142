#pragma once
#include "zel/gpustage/texture/allocator/PageList.h"

namespace zel::gpustage::texture::source {
class RenderSourceI;
}

namespace zel::gpustage::texture::allocator {

class RenderedTexture;

// Packs the textures that were made since the last frame together, so that a screen built in one frame uploads few
// pages. A page goes once nobody holds any of its textures.
class DynamicAtlas : public PageList {
public:
    using PageList::PageList;

    // The texture has no place until the next pack().
    std::shared_ptr<CoreTexture> getTexture(std::shared_ptr<source::RenderSourceI> source);
    void pack();

private:
    using Textures = std::vector<std::shared_ptr<RenderedTexture>>;
    void packPage(Textures& remaining);

    Textures _pending;
};

}  // namespace zel::gpustage::texture::allocator
