#pragma once
#include "bonus/Label.h"

namespace bonus::pick {

// An amount or a title that fades in while it rises to its place, and stays there. Its owner ticks it.
class FloatingText : public Label {
public:
    FloatingText(std::shared_ptr<UIText> text, Point from, double rise, double seconds,
                 zel::tween::TweenFunction ease = nullptr)
        : Label(std::move(text), from), _fromY(from.y), _rise(rise), _flight(0, 1, seconds, ease) {
        alpha(0);
    }

    void fadeOut(double seconds) { _fadeOut = GameTween::fromTo(1, 0, seconds, TweenFcn::outSine); }

    void tick(double dt) {
        if (!_flight.isComplete()) {
            _flight.tick(dt);
            setY(_fromY - _rise * _flight.getValue());
            alpha(_flight.getValue());
        } else if (_fadeOut && !_fadeOut->isComplete()) {
            _fadeOut->tick(dt);
            alpha(_fadeOut->getValue());
        }
    }

private:
    const double _fromY;
    const double _rise;
    GameTween _flight;
    std::optional<GameTween> _fadeOut;
};

}  // namespace bonus::pick
