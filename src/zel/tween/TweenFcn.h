#pragma once

namespace zel::tween {

// Turns the progress of a run, 0 to 1, into the eased progress.
using TweenFunction = double (*)(double t);

// The easing curves. `in` starts softly, `out` ends softly; the back curves overshoot.
class TweenFcn {
public:
    static double linear(double t);
    static double inSine(double t);
    static double outSine(double t);
    static double easeOutSine(double t) { return outSine(t); }
    static double inOutSine(double t);
    static double inQuad(double t);
    static double outQuad(double t);
    static double inOutQuad(double t);
    static double outCubic(double t);
    static double inQuint(double t);
    static double outQuint(double t);
    static double inOutQuint(double t);
    static double inExpo(double t);
    static double outExpo(double t);
    static double easeOutExpo(double t);
    static double inOutExpo(double t);
    static double inBack(double t);
    static double outBack(double t);
    static double outBounce(double t);
};

}  // namespace zel::tween
