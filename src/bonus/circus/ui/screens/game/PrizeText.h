/*
 * Moves and fades one label from its owner's tick(), by a pop-in tween that exists from
 * construction and a fade-out that fadeOut() may add later.
 */
#pragma once
#include "bonus/circus/ui/screens/Label.h"

namespace bonus::circus::ui::screens::game {

// Fades a label in while it rises to its place. Its owner ticks it.
class PrizeText {
public:
    PrizeText(std::shared_ptr<Label> label, double rise, double seconds)
        : _label(std::move(label)), _from(_label->y()), _rise(rise), _popIn(0, 1, seconds, TweenFcn::outSine) {
        _label->alpha(0);
    }

    void fadeOut(double seconds) { _fadeOut = GameTween::fromTo(1, 0, seconds, TweenFcn::outSine); }

    void tick(double dt) {
        _popIn.tick(dt);
        if (_fadeOut) _fadeOut->tick(dt);
        _label->setY(_from - _rise * _popIn.getValue());
        // Once there is a fade-out it alone sets the opacity, while the pop-in still sets the
        // height. Added when the pop-in is at 0.4, it restarts the opacity from 1.
        _label->alpha(_fadeOut.value_or(_popIn).getValue());
    }

    Label& label() const { return *_label; }

private:
    const std::shared_ptr<Label> _label;
    const double _from;
    const double _rise;
    GameTween _popIn;
    std::optional<GameTween> _fadeOut;
};

}  // namespace bonus::circus::ui::screens::game
