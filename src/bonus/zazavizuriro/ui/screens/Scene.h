#pragma once
#include "bonus/BonusResources.h"
#include "machine/theme/zazavizuriro/Choreography.h"
#include "machine/theme/zazavizuriro/Lettering.h"
#include "main/ui/dialogs/Anchor.h"

namespace bonus::zazavizuriro::ui::screens {

using machine::theme::zazavizuriro::Choreography;
using machine::theme::zazavizuriro::Lettering;

// The screens of the card game place everything from their middle.
inline std::shared_ptr<Quad2d> addPicture(Container2d& parent, const BonusResources& resources, const std::string& id,
                                          Point at = {}) {
    const auto quad = resources.createQuad(id);
    quad->setId(id);
    quad->setPosition(at.x, at.y);
    parent.addChild(quad);
    return quad;
}

inline std::shared_ptr<Container2d> addLayer(Container2d& parent, Point at = {}) {
    const auto layer = create<Container2d>();
    layer->setPosition(at.x, at.y);
    parent.addChild(layer);
    return layer;
}

}  // namespace bonus::zazavizuriro::ui::screens
