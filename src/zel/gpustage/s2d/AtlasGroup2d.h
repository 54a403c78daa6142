#pragma once
#include <memory>

namespace zel::gpustage::texture::allocator::atlas::animation {
class AtlasGroup;
struct AtlasGroupFrame;
}  // namespace zel::gpustage::texture::allocator::atlas::animation

namespace zel::gpustage::s2d {

class AtlasAnimation2d;
class Container2d;
class Display2d;

// One layer of an animation while it shows. A texture stands in a container of its own; a mask masks its container, in
// which the layers that it covers are placed; a nested animation is its own container, and runs on its own clock.
class AtlasGroup2d {
public:
    using Record = texture::allocator::atlas::animation::AtlasGroup;
    using Frame = texture::allocator::atlas::animation::AtlasGroupFrame;

    explicit AtlasGroup2d(const Record& group);

    const std::shared_ptr<Container2d>& getContainer() const { return _container; }
    const std::shared_ptr<AtlasAnimation2d>& getNested() const { return _nested; }  // null for the other kinds
    void setFrame(const Frame& frame);

private:
    std::shared_ptr<Container2d> _container;
    std::shared_ptr<Display2d> _placed;  // what the frames move: a mask moves in its container
    std::shared_ptr<AtlasAnimation2d> _nested;
};

}  // namespace zel::gpustage::s2d
