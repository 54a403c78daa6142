#pragma once
#include "bonus/BonusResources.h"
#include "bonus/pick/Figure.h"
#include "machine/theme/zazavizuriro/Lettering.h"
#include "machine/theme/zazavizuriro/Pictures.h"
#include "main/ui/dialogs/Anchor.h"
#include "zel/anim/Timeline.h"

namespace bonus::zazavizuriro::ui::screens {

using machine::theme::zazavizuriro::addLabel;
using machine::theme::zazavizuriro::addLayer;
using machine::theme::zazavizuriro::Lettering;

// The card game is drawn and moved as the sacks are, but from its own atlas.
inline std::shared_ptr<Quad2d> addPicture(Container2d& parent, const BonusResources& resources, const std::string& id,
                                          Point at = {}) {
    return machine::theme::zazavizuriro::addPicture(parent, resources.getBonusAllocator(), id, at);
}

// Two who watch from both sides, and repeat one of their acts.
inline std::vector<std::shared_ptr<AtlasAnimation2d>> addGamblers(Container2d& parent, const BonusResources& resources,
                                                                  const char* act, Point feet, double size) {
    std::vector<std::shared_ptr<AtlasAnimation2d>> gamblers;
    for (const char* id : {"Gambler", "Dealer"}) {
        const double side = gamblers.empty() ? -1 : 1;
        const auto gambler = gamblers.emplace_back(pick::Figure::from(resources, id, act));
        gambler->setPosition(side * feet.x, feet.y);
        gambler->setScale(size, size);
        parent.addChild(gambler);
    }
    return gamblers;
}

}  // namespace bonus::zazavizuriro::ui::screens
