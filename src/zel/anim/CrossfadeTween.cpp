/*
 * Drives the alpha of the second node from a tween between 0 and 1 and hides whichever node can't
 * be seen at either end.
 */
#include "zel/anim/CrossfadeTween.h"

#include "zel/gpustage/CoreDisplay.h"

namespace zel::anim {

CrossfadeTween::CrossfadeTween(std::shared_ptr<gpustage::CoreDisplay> displayA,
                               std::shared_ptr<gpustage::CoreDisplay> displayB)
    : _displayA(std::move(displayA)), _displayB(std::move(displayB)) {
    _displayB->setVisible(false);
}

void CrossfadeTween::fadeTo(double ratio, double time) {
    // Starts from the ratio reached so far, so a fade turned round at 0.4 goes on from 0.4 without
    // a jump.
    _tween = GameTween::fromTo(_ratio, ratio, time);
}

void CrossfadeTween::tick(double dt) {
    if (!_tween) return;
    _tween->tick(dt);
    _ratio = _tween->getValue();
    _displayB->setAlpha(_ratio);
    _displayA->setVisible(_ratio != 1);
    _displayB->setVisible(_ratio != 0);
    // Dropped only after the last value was applied; from then on tick() leaves both nodes alone.
    if (_tween->isComplete()) _tween.reset();
}

}  // namespace zel::anim
