/*
 * Turns the settings of a reel into a position for each moment of a spin. start lays out the
 * curves up to full speed and drops the former stop. The owner then picks a finish time, no sooner
 * than earliestFinish, and planStop joins slowing down and rewinding to the linear run. positionAt
 * picks the phase by time alone, so it can be asked for moments in any order.
 */
#include "machine/ReelMotion.h"

namespace machine {

using zel::math::Solver;

namespace {

constexpr double ELASTIC_PERIOD = 0.15;  // of the time in which it settles
constexpr double ELASTIC_FALL_OFF = 9;   // how often its swing halves

}  // namespace

void ReelMotion::start(const ReelDynamics& dynamics, double delay) {
    const double charge = dynamics.reelChargeAmount;
    _delay = delay;
    _accelStart = delay + dynamics.reelChargeTime;
    _linearStart = _accelStart + dynamics.reelAccelTime;
    _linearPosition = charge + dynamics.reelAccelAmount;
    _speed = dynamics.reelSpeed;
    // Both curves meet at the charge amount with speed 0, and the second reaches the linear run at
    // its speed, so the reel does not jerk between phases.
    _charge = Solver::getCubic(delay, 0, 0, _accelStart, charge, 0);
    _accel = Solver::getCubic(_accelStart, charge, 0, _linearStart, _linearPosition, _speed);
    _stop.reset();
}

// Puts the start of slowing no earlier than now or full speed. At speed 20, a slowing amount of 1
// and a rewind of -0.5 add (1 + 1 + 0.5) / 20 = 0.125 seconds. The speed must not be 0.
double ReelMotion::earliestFinish(const ReelDynamics& dynamics, double now) const {
    const double atFullSpeed = std::max(1 + dynamics.reelMinDecelAmount - dynamics.reelRewindAmount, 0.0) / _speed;
    return std::max(now, _linearStart) + dynamics.reelMinDecelTime + dynamics.reelRewindTime + atFullSpeed;
}

int ReelMotion::finishPositionFor(const ReelDynamics& dynamics, double finishTime, int extraAmount) const {
    const double from = linearAt(finishTime - dynamics.reelRewindTime - dynamics.reelMinDecelTime);
    // Rounding up keeps the slowing distance at its minimum or above. From 40.3, with 1 to slow
    // down and a rewind of -0.5, 40.8 becomes 41; planStop then turns at 41.5, which is 1.2
    // further on, and comes back to 41.
    return base::number::toInt32(std::ceil(from + dynamics.reelRewindAmount + dynamics.reelMinDecelAmount)) +
           extraAmount;
}

void ReelMotion::planStop(const ReelDynamics& dynamics, double finishTime, int extraAmount) {
    const double rewindStart = finishTime - dynamics.reelRewindTime;
    const double decelStart = rewindStart - dynamics.reelMinDecelTime;
    const int position = finishPositionFor(dynamics, finishTime, extraAmount);
    const double from = linearAt(decelStart);
    const double turn = position - dynamics.reelRewindAmount;

    // The cubic takes over the running speed and ends at 0; the linear one covers the same ground
    // evenly.
    Curve decel = dynamics.reelDecelType == "linear" ? Solver::getLinear2(decelStart, from, rewindStart, turn)
                                                     : Solver::getCubic(decelStart, from, _speed, rewindStart, turn, 0);
    Curve rewind = dynamics.reelRewindType == "elastic"
                       ? Solver::getElastic(rewindStart, turn, finishTime, position, ELASTIC_PERIOD,
                                            dynamics.reelRewindAmount, ELASTIC_FALL_OFF)
                       : Solver::getLinear2(rewindStart, turn, finishTime, position);
    _stop = Stop{decelStart, rewindStart, finishTime, position, std::move(decel), std::move(rewind)};
}

double ReelMotion::positionAt(double time) const {
    if (time < _delay) return 0;
    if (time < _accelStart) return _charge(time);
    if (time < _linearStart) return _accel(time);
    if (!_stop || time < _stop->decelStart) return linearAt(time);
    if (time < _stop->rewindStart) return _stop->decel(time);
    if (time < _stop->finishTime) return _stop->rewind(time);
    // Returns the planned whole number itself, so no rounding error of a curve remains at rest.
    return _stop->position;
}

}  // namespace machine
