/*
 * Builds the display objects for one layer of an atlas animation. The constructor chooses by the
 * record's type what holds the layer and what the frames move, and setFrame then touches only the
 * latter.
 */
#include "zel/gpustage/s2d/AtlasGroup2d.h"

#include "base/Error.h"
#include "zel/gpustage/s2d/AtlasAnimation2d.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/texture/allocator/atlas/animation/AtlasAnimation.h"
#include "zel/helper/GpuHelper.h"

namespace zel::gpustage::s2d {

namespace {

std::shared_ptr<Quad2d> quadOf(const AtlasGroup2d::Record& group) {
    if (!group.texture) throw base::Error("The atlas has no texture '" + group.textureId + "' for its animation");
    return helper::GpuHelper::quad2dFromTexture(group.texture);
}

}  // namespace

AtlasGroup2d::AtlasGroup2d(const Record& group) {
    switch (group.type) {
        case Record::TYPE_ANIMATION:
            if (!group.animation) throw base::Error("The atlas lacks a nested animation");
            _placed = _container = _nested = base::create<AtlasAnimation2d>(group.animation);
            break;
        case Record::TYPE_MASK: {
            const auto mask = quadOf(group);
            _container = base::create<Container2d>();
            _container->setMask(mask);
            // Frames move the mask alone, so the layers inside the container keep their place
            // while the visible area shifts over them.
            _placed = mask;
            break;
        }
        default:
            // A container supplied by the record is used as it is. The texture is needed only
            // without one, so its absence is an error only then.
            _container = group.getContainer2d();
            if (!_container) {
                _container = base::create<Container2d>();
                _container->addChild(quadOf(group));
            }
            _placed = _container;
    }
}

void AtlasGroup2d::setFrame(const Frame& frame) {
    frame.apply(*_placed);
}

}  // namespace zel::gpustage::s2d
