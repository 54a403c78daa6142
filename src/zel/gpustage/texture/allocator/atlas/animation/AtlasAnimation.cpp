/*
 * Finds frames by their label and layers by their custom id. A container is handed to the layers
 * themselves, which keep it for later players, although the animation is const.
 */
#include "zel/gpustage/texture/allocator/atlas/animation/AtlasAnimation.h"

#include <algorithm>

namespace zel::gpustage::texture::allocator::atlas::animation {

int AtlasAnimation::getLabelFrameId(const std::string& label) const {
    const auto at = std::find_if(labels.begin(), labels.end(), [&](const auto& l) { return l.name == label; });
    return at == labels.end() ? -1 : at->frameId;
}

void AtlasAnimation::replaceCustIDWithContainer2d(const std::string& customId,
                                                  std::shared_ptr<s2d::Container2d> container) const {
    // All matching layers get the same container, not copies of it; masks, nested animations and
    // markers are passed over.
    for (const AtlasGroup& group : groups) {
        if (group.type == AtlasGroup::TYPE_NORMAL && group.custom_id == customId) group.replaceContainer2d(container);
    }
}

}  // namespace zel::gpustage::texture::allocator::atlas::animation
