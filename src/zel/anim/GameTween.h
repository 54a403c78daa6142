#pragma once
#include "zel/anim/TickDelay.h"
#include "zel/tween/TweenFcn.h"

namespace zel::anim {

// A wait with a number on its way: it runs from a start by a change, shaped by an easing curve.
class GameTween : public TickDelay {
public:
    GameTween(double start, double delta, double duration = 1, tween::TweenFunction function = nullptr)
        : TickDelay(duration), _start(start), _delta(delta) {
        setTweenFunction(function);
    }
    static GameTween fromTo(double start, double end, double duration = 1, tween::TweenFunction function = nullptr) {
        return {start, end - start, duration, function};
    }

    // Puts the clock back: the start value stands for `delay` seconds first.
    void setDelay(double delay) { _t = -delay; }
    void setTweenFunction(tween::TweenFunction function) { _function = function ? function : tween::TweenFcn::linear; }

    double getValue() const;
    double getEndValue() const { return _start + _delta; }
    double getDelta() const { return _delta; }
    double getRemainingTime() const { return _duration - _t; }  // with a delay that still runs

    // Runs back from the end value to the start, whatever point was reached.
    void reverse();

    // The start value again, and not complete; a cancelled tween is not ticked any further.
    void cancel() { _t = -1; }

private:
    double _start;
    double _delta;
    tween::TweenFunction _function;
};

}  // namespace zel::anim
