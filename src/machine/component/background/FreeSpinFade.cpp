/*
 * Fades by the alpha of the free spin look alone, while the usual one stays as it is beneath.
 * fadeTo() shows both, and the tick() that ends the fade hides one of them again.
 */
#include "machine/component/background/FreeSpinFade.h"

namespace machine::component::background {

void FreeSpinFade::setDisplays(std::shared_ptr<Display2d> normal, std::shared_ptr<Display2d> freeSpin) {
    _normal = std::move(normal);
    _freeSpin = std::move(freeSpin);
    show(true, false);
}

void FreeSpinFade::fadeTo(double ratio, double time) {
    if (!_freeSpin) return;
    show(true, true);
    _freeSpin->setAlpha(_level);
    _target = ratio;
    // Also to where it is: that calls off a fade that has not moved yet.
    _tween = GameTween::fromTo(_level, ratio, ratio == _level ? 0 : time);
}

bool FreeSpinFade::tick(double dt) {
    if (!_tween) return false;
    _tween->tick(dt);
    // Ends on the target itself, because level 1 is tested for exactly, both below and in
    // BackgroundComponent::getBgTexture().
    _level = _tween->isComplete() ? _target : _tween->getValue();
    _freeSpin->setAlpha(_level);
    if (!_tween->isComplete()) return false;
    _tween.reset();
    show(_level != 1, _level == 1);
    return true;
}

void FreeSpinFade::show(bool normal, bool freeSpin) {
    if (_normal) _normal->setVisible(normal);
    if (_freeSpin) _freeSpin->setVisible(freeSpin);
}

}  // namespace machine::component::background
