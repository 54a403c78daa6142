/*
 * Works out the eased value for the time passed, and turns a tween round.
 */
#include "zel/anim/GameTween.h"

namespace zel::anim {

double GameTween::getValue() const {
    if (_t < 0) return _start;
    // Keeps the division below from a zero duration.
    if (_duration == 0) return getEndValue();
    return _start + _delta * _function(_t / _duration);
}

void GameTween::reverse() {
    _t = 0;
    // Must come before the change of sign: from 2 by 3 becomes from 5 by -3, which ends at 2.
    _start = getEndValue();
    _delta = -_delta;
}

}  // namespace zel::anim
