#pragma once
#include "Vocabulary.h"

namespace client::shop::views::balancebar {

// How far the free box is from its place: it drops in, and then hops from time to time.
class FreeChestAnimation {
public:
    void tick(double dt) {
        _tween.tick(dt);
        if (!_tween.isComplete()) return;
        _isHopping = !_isHopping;
        _tween = _isHopping ? GameTween::fromTo(REST, -20, 0.1, TweenFcn::outQuad)
                            : GameTween::fromTo(-20, REST, 0.7, TweenFcn::outBounce);
        if (_isHopping) _tween.setDelay(2.5);
    }
    double getValue() const { return _tween.getValue(); }

private:
    static constexpr double REST = 0;

    GameTween _tween = GameTween::fromTo(-100, REST, 1.5, TweenFcn::outBounce);
    bool _isHopping = false;
};

}  // namespace client::shop::views::balancebar
