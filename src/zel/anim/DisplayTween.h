#pragma once
#include <memory>
#include <optional>

#include "zel/anim/GameTween.h"

namespace zel::gpustage::s2d {
class Display2d;
}

namespace zel::anim {

// Moves, scales, turns and fades one node, each by a tween of its own. Its owner ticks it.
class DisplayTween {
public:
    using Tween = std::optional<GameTween>;  // none: the property is left alone

    explicit DisplayTween(std::shared_ptr<gpustage::s2d::Display2d> display) : _display(std::move(display)) {}

    // The node takes the start value at once.
    void setXTween(Tween tween) { set(_xTween, std::move(tween)); }
    void setYTween(Tween tween) { set(_yTween, std::move(tween)); }
    void setScaleXTween(Tween tween) { set(_scaleXTween, std::move(tween)); }
    void setScaleYTween(Tween tween) { set(_scaleYTween, std::move(tween)); }
    void setAngleTween(Tween tween) { set(_angleTween, std::move(tween)); }  // radians
    void setAlphaTween(Tween tween) { set(_alphaTween, std::move(tween)); }
    Tween& getXTween() { return _xTween; }
    Tween& getYTween() { return _yTween; }
    Tween& getScaleXTween() { return _scaleXTween; }
    Tween& getScaleYTween() { return _scaleYTween; }

    void setDelay(double delay);  // of the tweens there are
    void tick(double dt);         // seconds

    // Whether the first tween there is has ended, in the order above: the others may run on.
    bool isComplete() const;
    const std::shared_ptr<gpustage::s2d::Display2d>& getDisplay() const { return _display; }

private:
    void set(Tween& property, Tween tween);

    Tween _xTween;
    Tween _yTween;
    Tween _scaleXTween;
    Tween _scaleYTween;
    Tween _angleTween;
    Tween _alphaTween;
    std::shared_ptr<gpustage::s2d::Display2d> _display;
};

}  // namespace zel::anim
