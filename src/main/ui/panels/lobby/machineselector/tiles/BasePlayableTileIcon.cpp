/*
 * Runs a badge through fade-in, stay and fade-out, one tween at a time, and tells the caller when
 * a turn is over.
 */
#include "main/ui/panels/lobby/machineselector/tiles/BasePlayableTileIcon.h"

namespace client::ui::panels::lobby::machineselector::tiles {

GameTween BasePlayableTileIcon::tweenOf(State state) {
    if (state == State::APPEAR) return GameTween::fromTo(0, 1, ICON_APPEAR_TIME, TweenFcn::easeOutSine);
    if (state == State::STAY) return GameTween::fromTo(1, 1, ICON_STAY_TIME);
    return GameTween::fromTo(1, 0, ICON_DISAPPEAR_TIME, TweenFcn::easeOutSine);
}

bool BasePlayableTileIcon::tick(double dt) {
    tickIdle(dt);
    _tween.tick(dt);
    _state == State::APPEAR ? showAppearing(_tween.getValue()) : _box->alpha(_tween.getValue());
    if (!_tween.isComplete()) return false;
    _state = _state == State::APPEAR ? State::STAY : _state == State::STAY ? State::DISAPPEAR : State::APPEAR;
    _tween = tweenOf(_state);
    // True only on the tick that ends the fade-out, at least 4 seconds of ticks after the start;
    // the icon is then ready for its next turn.
    return _state == State::APPEAR;
}

}  // namespace client::ui::panels::lobby::machineselector::tiles
