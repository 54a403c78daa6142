#pragma once
#include <memory>
#include <string>
#include <vector>

#include "zel/gpustage/texture/allocator/atlas/animation/AtlasAnimation.h"

namespace zel::gpustage::texture::allocator::atlas::animation {

// A movie of whole pictures: every `frameSkip`-th frame of its source.
struct FrameMovie {
    std::string id;
    int fps = 0;
    int frameSkip = 1;
    std::vector<AtlasFrameLabel> labels;
    std::vector<std::shared_ptr<CoreTexture>> frames;  // null where the atlas lacks one

    std::shared_ptr<CoreTexture> getLastFrameTexture() const { return frames.empty() ? nullptr : frames.back(); }
};

}  // namespace zel::gpustage::texture::allocator::atlas::animation
