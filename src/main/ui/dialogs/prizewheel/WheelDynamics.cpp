/*
 * Computes a wheel's angle from the time since its spin began, in phases: rest, a cubic speeding
 * up, a linear cruise and a cubic braking. getAngle() moves the time on and is the only way
 * forward. The first cruising call with a target plans the stop, which brakeSoftly() may replace
 * while the cruise lasts. At the end the state is reset, and spin() adds the last target to the
 * base of the next angles.
 */
#include "main/ui/dialogs/prizewheel/WheelDynamics.h"

#include <numbers>

namespace client::ui::dialogs::prizewheel {

namespace {

using zel::math::Solver;

constexpr double HALF_A_TURN = std::numbers::pi;
constexpr double WHOLE_TURN = 2 * HALF_A_TURN;
constexpr double STARTS_AT = 0.5;  // seconds
constexpr double CRUISES_AT = 1.5;
constexpr double SOFT_BRAKING = 1.4;  // seconds for each half turn
constexpr double HARD_BRAKING = 0.8;
constexpr double TURNS_BY_SPEED = 12;  // of the stop that it makes by itself

}  // namespace

WheelDynamics::WheelDynamics(bool spinning, double turnsPerSecond)
    : _speed(WHOLE_TURN * turnsPerSecond),
      _acceleration(Solver::getCubic(STARTS_AT, 0, 0, CRUISES_AT, HALF_A_TURN, _speed)),
      _cruise(Solver::getLinear(CRUISES_AT, HALF_A_TURN, _speed)),
      _spinning(spinning) {}

void WheelDynamics::spin() {
    _newStartAdd += _newStart;
    _spinning = true;
}

bool WheelDynamics::isCruising() const {
    // A planned stop still counts as cruising until its braking starts, which leaves time to brake
    // earlier.
    return _spinTime >= CRUISES_AT && (!_braking || _spinTime < _braking->start);
}

void WheelDynamics::stop(int turns) {
    planStop(turns, turns == 0 ? HARD_BRAKING : SOFT_BRAKING);
}

void WheelDynamics::brakeSoftly() {
    if (isCruising()) planStop(0, SOFT_BRAKING);
}

void WheelDynamics::planStop(int turns, double secondsEachHalfTurn) {
    if (!_targetAngle) return;
    double distance = *_targetAngle - _cruise(_spinTime);
    // Adds whole turns until at least half a turn is left to brake in. A target 3 turns behind
    // gets ceil(3.5) = 4 turns and so lies 1 ahead, which takes 2.8 seconds with soft braking.
    if (distance < HALF_A_TURN) distance += WHOLE_TURN * std::ceil((HALF_A_TURN - distance) / WHOLE_TURN);
    const double start = _spinTime + WHOLE_TURN * turns / _speed;
    const double finish = start + secondsEachHalfTurn * distance / HALF_A_TURN;
    _braking = {start, finish, Solver::getCubic(start, _cruise(start), _speed, finish, _cruise(start) + distance, 0)};
    if (turns == 0) announceBraking();
}

void WheelDynamics::announceBraking() {
    if (!std::exchange(_stopPoweredDown, true)) signalDecerlate.dispatch();
}

double WheelDynamics::getAngle(double dt) {
    const Hold hold(*this);
    _spinTime += dt;
    const double angle = angleOfSpin();
    return angle + _newStartAdd;
}

double WheelDynamics::angleOfSpin() {
    if (_spinTime < STARTS_AT) return 0;
    if (_spinTime < CRUISES_AT) return _acceleration(_spinTime);
    if (isCruising()) {
        // Planned once a spin. At 0.8 turns a second the speed is about 5.03, and 12 / 5.03 is cut
        // to 2 more turns.
        if (_targetAngle && !std::exchange(_stopPoweredUp, true)) stop(static_cast<int>(TURNS_BY_SPEED / _speed));
        return _cruise(_spinTime);
    }
    if (_spinTime < _braking->finish) {
        announceBraking();
        return _braking->curve(_spinTime);
    }
    // Listeners run before the reset below, so they still see spinning() as true.
    signalStopped.dispatch();
    _newStart = *_targetAngle;
    _spinning = _stopPoweredUp = _stopPoweredDown = false;
    _spinTime = 0;
    _braking.reset();
    return _newStart;
}

}  // namespace client::ui::dialogs::prizewheel
