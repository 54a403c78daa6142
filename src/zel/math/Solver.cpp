/*
 * Works out a curve's coefficients once and answers a function that holds them by value, so it
 * stays valid after the call.
 */
#include "zel/math/Solver.h"

#include <cmath>
#include <numbers>

namespace zel::math {

// Written from t0 on: late in a long spin the powers of the time itself would lose the fraction.
Curve Solver::getCubic(double t0, double y0, double dy0, double t1, double y1, double dy1) {
    const double span = t1 - t0;
    const double slope = (y1 - y0) / span;
    // From 0 to 1 within one unit of time and with flat ends, b is 3 and a is -2, which gives 1 at
    // the end.
    const double b = (3 * slope - 2 * dy0 - dy1) / span;
    const double a = (dy0 + dy1 - 2 * slope) / (span * span);
    return [=](double t) {
        const double u = t - t0;
        return ((a * u + b) * u + dy0) * u + y0;
    };
}

Curve Solver::getQuad(double t0, double y0, double t1, double y1, double dt, double dy) {
    // `dt` must not be midway between t0 and t1, where the divisor is zero: there the slope is
    // already fixed by the two points.
    const double a = ((y0 - y1) + dy * (t1 - t0)) / ((t0 - t1) * (t0 + t1 - 2 * dt));
    const double b = dy - 2 * a * dt;
    const double c = y0 - a * t0 * t0 - b * t0;
    return [=](double t) { return (a * t + b) * t + c; };
}

Curve Solver::getLinear(double t0, double y0, double dy) {
    return [=](double t) { return y0 + dy * (t - t0); };
}

Curve Solver::getLinear2(double t0, double y0, double t1, double y1) {
    return getLinear(t0, y0, (y1 - y0) / (t1 - t0));
}

Curve Solver::getElastic(double t0, double, double t1, double y1, double p, double amplitude, double fallOff) {
    return [=](double t) {
        const double u = (t - t0) / (t1 - t0);
        // The quarter period makes the sine -1 at the start. At the end a swing of up to amplitude
        // / 2^fallOff is left, an eighth for 3.
        return y1 + amplitude * std::exp2(-fallOff * u) * std::sin((u - p / 4) * 2 * std::numbers::pi / p);
    };
}

}  // namespace zel::math
