#pragma once
#include <memory>
#include <string>
#include <vector>

#include "zel/gpustage/texture/allocator/atlas/animation/AtlasGroup.h"

namespace zel::gpustage::texture::allocator::atlas::animation {

struct AtlasFrameLabel {
    std::string name;
    int frameId = 0;
};

// A layered timeline, from the bottom layer up. Players read it; nobody changes it.
class AtlasAnimation {
public:
    std::string id;
    int fps = 0;
    int frameCount = 0;
    std::vector<AtlasFrameLabel> labels;
    std::vector<AtlasGroup> groups;
    int layerCount = 0;  // with those of nested animations

    // The frame of the first label of that name; -1 if there is none.
    int getLabelFrameId(const std::string& label) const;

    // Players made from now on show `container` in the layers of that name.
    void replaceCustIDWithContainer2d(const std::string& customId, std::shared_ptr<s2d::Container2d> container) const;
};

}  // namespace zel::gpustage::texture::allocator::atlas::animation
