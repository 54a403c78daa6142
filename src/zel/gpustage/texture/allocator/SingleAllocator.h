#pragma once
#include "zel/gpustage/texture/allocator/PageList.h"

namespace zel::gpustage::texture::source {
class RenderSourceI;
}

namespace zel::gpustage::texture::allocator {

// Gives every texture a page of its own: what changes, tiles or masks, and can be freed alone.
class SingleAllocator : public PageList {
public:
    using PageList::PageList;

    // With `fill` the source is stretched over the whole page, which then may repeat.
    std::shared_ptr<CoreTexture> getTexture(std::shared_ptr<source::RenderSourceI> source, bool fill);
};

}  // namespace zel::gpustage::texture::allocator
