/*
 * Computes easing curves as pure functions of t, without clamping it. The curves in two parts
 * double t and treat each half by its own formula.
 */
#include "zel/tween/TweenFcn.h"

#include <cmath>
#include <numbers>

namespace zel::tween {

namespace {

using std::numbers::pi;

// Sets how far the back curves leave the range: inBack() dips to about -0.1 near t = 0.42.
constexpr double OVERSHOOT = 1.70158;

double square(double t) {
    return t * t;
}

double fifth(double t) {
    return t * t * t * t * t;
}

}  // namespace

double TweenFcn::linear(double t) {
    return t;
}

double TweenFcn::inSine(double t) {
    return 1 - std::cos(t * pi / 2);
}

double TweenFcn::outSine(double t) {
    return std::sin(t * pi / 2);
}

double TweenFcn::inOutSine(double t) {
    return -0.5 * (std::cos(pi * t) - 1);
}

double TweenFcn::inQuad(double t) {
    return t * t;
}

double TweenFcn::outQuad(double t) {
    return -t * (t - 2);
}

double TweenFcn::inOutQuad(double t) {
    const double u = 2 * t;
    if (u < 1) return 0.5 * u * u;
    // The second half counts from the middle: t = 0.75 gives u = 1.5, v = 0.5 and a result of
    // 0.875.
    const double v = u - 1;
    return -0.5 * (v * (v - 2) - 1);
}

double TweenFcn::outCubic(double t) {
    const double u = t - 1;
    return u * u * u + 1;
}

double TweenFcn::inQuint(double t) {
    return fifth(t);
}

double TweenFcn::outQuint(double t) {
    return fifth(t - 1) + 1;
}

double TweenFcn::inOutQuint(double t) {
    const double u = 2 * t;
    return u < 1 ? 0.5 * fifth(u) : 0.5 * (fifth(u - 2) + 2);
}

double TweenFcn::inExpo(double t) {
    // The formula alone would start at 2^-10, about 0.001, and not at 0.
    return t == 0 ? 0 : std::exp2(10 * (t - 1));
}

double TweenFcn::outExpo(double t) {
    return t == 1 ? 1 : 1 - std::exp2(-10 * t);
}

// The factor makes up for what 2^-10 leaves at the end.
double TweenFcn::easeOutExpo(double t) {
    return t == 1 ? 1 : 1.001 * outExpo(t);
}

double TweenFcn::inOutExpo(double t) {
    if (t == 0 || t == 1) return t;
    const double u = 2 * t;
    // Taking off 0.0005 cancels nearly all of the 0.5 * 2^-10 left at the start. In the other half
    // the factor 0.50025 does this for the end, which comes to about 1.00001.
    if (u < 1) return 0.5 * std::exp2(10 * (u - 1)) - 0.0005;
    return 0.50025 * (2 - std::exp2(-10 * (u - 1)));
}

double TweenFcn::inBack(double t) {
    return t * t * ((OVERSHOOT + 1) * t - OVERSHOOT);
}

double TweenFcn::outBack(double t) {
    const double u = t - 1;
    return u * u * ((OVERSHOOT + 1) * u + OVERSHOOT) + 1;
}

// Four parabolas, each bounce lower than the last.
double TweenFcn::outBounce(double t) {
    // 7.5625 is 2.75 squared, so the first parabola reaches 1 at t = 1 / 2.75. The others dip to
    // 0.75, 0.9375 and 0.984375, and each returns to 1.
    if (t < 1 / 2.75) return 7.5625 * square(t);
    if (t < 2 / 2.75) return 7.5625 * square(t - 1.5 / 2.75) + 0.75;
    if (t < 2.5 / 2.75) return 7.5625 * square(t - 2.25 / 2.75) + 0.9375;
    return 7.5625 * square(t - 2.625 / 2.75) + 0.984375;
}

}  // namespace zel::tween
