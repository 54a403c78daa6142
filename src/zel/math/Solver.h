#pragma once
#include <functional>

namespace zel::math {

// A value over absolute time.
using Curve = std::function<double(double t)>;

// Builds the curves from which the reels' motion is joined together. The times given must differ.
class Solver {
public:
    // The cubic through two points with the given slopes.
    static Curve getCubic(double t0, double y0, double dy0, double t1, double y1, double dy1);

    // The quadratic through two points whose slope at the time `dt` is `dy`.
    static Curve getQuad(double t0, double y0, double t1, double y1, double dt, double dy);

    static Curve getLinear(double t0, double y0, double dy);
    static Curve getLinear2(double t0, double y0, double t1, double y1);

    // Swings about `y1`, first `amplitude` below it, with the period `p` (in parts of the whole interval), halving
    // `fallOff` times an interval.
    static Curve getElastic(double t0, double y0, double t1, double y1, double p, double amplitude, double fallOff);
};

}  // namespace zel::math
