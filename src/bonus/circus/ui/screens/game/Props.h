#pragma once
#include "bonus/circus/ui/screens/game/GameItemSfx.h"
#include "bonus/ui/screens/BaseScreen.h"

namespace bonus::circus::ui::screens::game {

// What the stages and their pieces are made of. All of it outlives them.
struct Props {
    const BaseScreen& screen;
    const BonusResources& resources;
    const GameItemSfx& sfx;

    std::shared_ptr<Quad2d> picture(const std::string& id, Point at = {}) const {
        const auto quad = resources.createQuad(id);
        quad->setPosition(at.x, at.y);
        return quad;
    }

    // Texts shrink to `width`.
    std::shared_ptr<Label> label(const std::string& text, const TextStyle& style, double width, Point at = {}) const {
        return screen.label(text, style, width, at);
    }
    // It fades in while it rises, and stays.
    std::shared_ptr<Label> amount(Timeline& timeline, std::int64_t coins, const TextStyle& style, double width,
                                  Point from, double rise, double seconds) const {
        auto digits = label(std::to_string(coins), style, width, from);
        timeline.fadeIn(digits, seconds, TweenFcn::outSine);
        timeline.move(digits, {from.x, from.y - rise}, seconds, TweenFcn::outSine);
        return digits;
    }
};

}  // namespace bonus::circus::ui::screens::game
