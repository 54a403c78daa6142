#pragma once
#include <array>
#include <memory>

#include "base/geom/Rectangle.h"

namespace zel::gpustage::texture::allocator {

// The binary tree that packs a page: a leaf is free, or holds one texture.
class DynamicAtlasNode {
public:
    explicit DynamicAtlasNode(const base::geom::Rectangle& area) : bounds(area) {}

    // The leaf that a rectangle of this size now has to itself; null if nothing is wide enough.
    DynamicAtlasNode* insert(int width, int height);

    base::geom::Rectangle bounds;

private:
    DynamicAtlasNode* insertFree(int width, int height);

    std::array<std::unique_ptr<DynamicAtlasNode>, 2> _children;
    bool _used = false;
};

}  // namespace zel::gpustage::texture::allocator
