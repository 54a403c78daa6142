#pragma once
#include "bonus/circus/ui/screens/Label.h"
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

    // The text shrinks to `width`.
    std::shared_ptr<Label> label(const std::string& text, const TextStyle& style, double width, Point at = {},
                                 UIObject::Align by = UIObject::CENTER) const {
        return create<Label>(screen.text(text, style, width), at, by);
    }
};

template <class Owner, class Handler>
void onClick(Container2d& node, Owner* owner, Handler handler) {
    node.setTouch(true);
    node.signalTouch.add(owner, [handler](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) handler();
    });
}

}  // namespace bonus::circus::ui::screens::game
