/*
 * Runs up to six optional tweens side by side and writes the value of each to its property of the
 * node.
 */
#include "zel/anim/DisplayTween.h"

#include "zel/gpustage/s2d/Display2d.h"

namespace zel::anim {

void DisplayTween::set(Tween& property, Tween tween) {
    property = std::move(tween);
    // No time passes, but the values of all tweens present are written, so the node doesn't show
    // its old state until the next tick.
    tick(0);
}

void DisplayTween::setDelay(double delay) {
    for (Tween* tween : {&_xTween, &_yTween, &_scaleXTween, &_scaleYTween, &_angleTween, &_alphaTween}) {
        // Sets the clock rather than adding to it: with a delay of 2 even a tween that is half
        // done goes to -2 and begins anew.
        if (*tween) (*tween)->setDelay(delay);
    }
}

void DisplayTween::tick(double dt) {
    const auto advance = [dt](Tween& tween) {
        if (tween) tween->tick(dt);
        // False for a missing tween, which keeps the caller from reading its value and from
        // writing the property.
        return tween.has_value();
    };
    if (advance(_xTween)) _display->setX(_xTween->getValue());
    if (advance(_yTween)) _display->setY(_yTween->getValue());
    if (advance(_scaleXTween)) _display->setScaleX(_scaleXTween->getValue());
    if (advance(_scaleYTween)) _display->setScaleY(_scaleYTween->getValue());
    if (advance(_angleTween)) _display->setAngle(_angleTween->getValue());
    if (advance(_alphaTween)) _display->setAlpha(_alphaTween->getValue());
}

bool DisplayTween::isComplete() const {
    for (const Tween* tween : {&_xTween, &_yTween, &_scaleXTween, &_scaleYTween, &_angleTween, &_alphaTween}) {
        if (*tween) return (*tween)->isComplete();
    }
    return true;
}

}  // namespace zel::anim
