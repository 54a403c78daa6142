#pragma once
#include <memory>
#include <vector>

#include "base/Value.h"
#include "zel/gpustage/texture/allocator/Page.h"

namespace zel::gpustage::texture::allocator {

// What the three allocators of a group have in common: their pages, in the order in which they were made.
class PageList {
public:
    PageList(TextureManager& manager, const TextureGroup& group) : _manager(manager), _group(group) {}
    virtual ~PageList() = default;

    virtual bool preRender(platform::Milliseconds stopTime);
    void cleanup();
    void resetContext();
    virtual void clear();
    void appendUsedBaseTextures(std::vector<const IBaseTexture*>& pages) const;
    virtual base::Value getDebugInfo() const;
    const std::vector<std::unique_ptr<Page>>& pageList() const { return _pages; }

protected:
    TextureManager& _manager;
    const TextureGroup& _group;
    std::vector<std::unique_ptr<Page>> _pages;
};

}  // namespace zel::gpustage::texture::allocator
