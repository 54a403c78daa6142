#pragma once
#include "main/ui/Label.h"

namespace machine::theme::zazavizuriro {

// It is placed by its origin, and goes by the id of its texture. One that the atlas lacks is an error.
inline std::shared_ptr<Quad2d> addPicture(Container2d& parent, TextureGroup& atlas, const std::string& id,
                                          Point at = {}) {
    const auto quad = GpuHelper::quad2dFromTexture(atlas.getTextureId(id));
    quad->setId(id);
    quad->setPosition(at.x, at.y);
    parent.addChild(quad);
    return quad;
}

inline std::shared_ptr<Label> addLabel(Container2d& parent, const std::shared_ptr<TextureGroup>& textures,
                                       const std::string& words, const TextStyle& style, Point middle,
                                       double fitWidth) {
    auto label = create<Label>(textures, words, style, middle, fitWidth);
    parent.addChild(label);
    return label;
}

inline std::shared_ptr<Container2d> addLayer(Container2d& parent, Point at = {}) {
    const auto layer = create<Container2d>();
    layer->setPosition(at.x, at.y);
    parent.addChild(layer);
    return layer;
}

}  // namespace machine::theme::zazavizuriro
