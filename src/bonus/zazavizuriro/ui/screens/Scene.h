#pragma once
#include "bonus/BonusResources.h"
#include "machine/theme/zazavizuriro/Choreography.h"
#include "machine/theme/zazavizuriro/Lettering.h"
#include "machine/theme/zazavizuriro/Pictures.h"
#include "main/ui/dialogs/Anchor.h"

namespace bonus::zazavizuriro::ui::screens {

using machine::theme::zazavizuriro::addLayer;
using machine::theme::zazavizuriro::Choreography;
using machine::theme::zazavizuriro::Lettering;

// The card game is drawn and moved as the sacks are, but from its own atlas.
inline std::shared_ptr<Quad2d> addPicture(Container2d& parent, const BonusResources& resources, const std::string& id,
                                          Point at = {}) {
    return machine::theme::zazavizuriro::addPicture(parent, resources.getBonusAllocator(), id, at);
}

}  // namespace bonus::zazavizuriro::ui::screens
