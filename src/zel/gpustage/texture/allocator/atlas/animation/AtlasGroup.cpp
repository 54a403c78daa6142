/*
 * Looks up a layer's record for a frame and puts it on a node.
 */
#include "zel/gpustage/texture/allocator/atlas/animation/AtlasGroup.h"

#include <algorithm>

#include "zel/gpustage/s2d/Display2d.h"

namespace zel::gpustage::texture::allocator::atlas::animation {

void AtlasGroupFrame::apply(s2d::Display2d& node) const {
    // Records may be partial, so what a node shows can also depend on the records applied to it
    // before.
    if (transform) node.setTransform(*transform);
    if (alpha) node.setAlpha(*alpha);
}

const AtlasGroupFrame* AtlasGroup::getFrame(int frame) const {
    const auto at = std::find_if(frames.begin(), frames.end(), [&](const auto& f) { return f.frameId == frame; });
    return at == frames.end() ? nullptr : &*at;
}

}  // namespace zel::gpustage::texture::allocator::atlas::animation
