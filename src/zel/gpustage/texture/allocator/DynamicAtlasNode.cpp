/*
 * Finds room for rectangles on a page by cutting free areas in two. insertFree() tries the first
 * child, then the second, and cuts a free leaf until one part has exactly the size asked for;
 * insert() marks that leaf as taken.
 */
#include "zel/gpustage/texture/allocator/DynamicAtlasNode.h"

namespace zel::gpustage::texture::allocator {

DynamicAtlasNode* DynamicAtlasNode::insert(int width, int height) {
    DynamicAtlasNode* leaf = insertFree(width, height);
    if (leaf) leaf->_used = true;
    return leaf;
}

DynamicAtlasNode* DynamicAtlasNode::insertFree(int width, int height) {
    if (_children[0]) {
        DynamicAtlasNode* leaf = _children[0]->insertFree(width, height);
        return leaf ? leaf : _children[1]->insertFree(width, height);
    }
    const double spareWidth = bounds.width - width;
    const double spareHeight = bounds.height - height;
    if (_used || spareWidth < 0 || spareHeight < 0) return nullptr;
    if (spareWidth == 0 && spareHeight == 0) return this;
    // Cut where more is left over, with a gap of one pixel.
    const auto cut = [&](const base::geom::Rectangle& first, const base::geom::Rectangle& rest) {
        _children = {std::make_unique<DynamicAtlasNode>(first), std::make_unique<DynamicAtlasNode>(rest)};
    };
    const base::geom::Rectangle& b = bounds;
    // For 30 by 20 in a free 100 by 100, 70 and 80 are spare, so the height is cut: 100 by 20, and
    // 100 by 79 from y 21. The call below then cuts the first part into 30 by 20, and 69 by 20
    // from x 31.
    if (spareWidth > spareHeight) {
        cut({b.x, b.y, double(width), b.height}, {b.x + width + 1, b.y, spareWidth - 1, b.height});
    } else {
        cut({b.x, b.y, b.width, double(height)}, {b.x, b.y + height + 1, b.width, spareHeight - 1});
    }
    return _children[0]->insertFree(width, height);
}

}  // namespace zel::gpustage::texture::allocator
