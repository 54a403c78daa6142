#pragma once
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "base/geom/Matrix4.h"

namespace zel::gpustage::s2d {
class Container2d;
class Display2d;
}  // namespace zel::gpustage::s2d
namespace zel::gpustage::texture {
class CoreTexture;
}

namespace zel::gpustage::texture::allocator::atlas::animation {

class AtlasAnimation;

// Where one layer of an animation stands on one of its frames. What the record lacks stays as the node has it.
struct AtlasGroupFrame {
    int frameId = 0;
    std::optional<base::geom::Matrix4> transform;
    std::optional<double> alpha;

    void apply(s2d::Display2d& node) const;
};

// One layer of an animation: a texture, a mask over the layers that follow it, or a nested animation. Shared by all its
// players, and never changed but for the replacement.
class AtlasGroup {
public:
    enum Type { TYPE_NORMAL = 0, TYPE_MASK = 1, TYPE_ANIMATION = 2, TYPE_MARKER = 3 };
    enum Option { OPTION_ID = 1, OPTION_TRANSFORM = 2, OPTION_ALPHA = 4 };

    Type type = TYPE_NORMAL;
    std::string textureId;                            // NORMAL and MASK
    std::shared_ptr<CoreTexture> texture;             // null if the atlas lacks it
    std::shared_ptr<const AtlasAnimation> animation;  // ANIMATION; null likewise
    int maskCount = 0;                                // MASK: how many of the groups behind it are masked
    std::string custom_id;
    std::vector<AtlasGroupFrame> frames;

    // Null when the layer does not show on that frame.
    const AtlasGroupFrame* getFrame(int frame) const;
    bool hasFrame(int frame) const { return getFrame(frame) != nullptr; }

    // What players made from now on show in place of the texture.
    void replaceContainer2d(std::shared_ptr<s2d::Container2d> container) const { _container = std::move(container); }
    const std::shared_ptr<s2d::Container2d>& getContainer2d() const { return _container; }

private:
    mutable std::shared_ptr<s2d::Container2d> _container;
};

}  // namespace zel::gpustage::texture::allocator::atlas::animation
