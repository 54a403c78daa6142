/*
 * Gives the wheel's angle as a function of the time summed up by tick(). Once at full speed,
 * tick() schedules a stop by itself after two more turns; stop() may bring it forward until the
 * braking begins.
 */
#include "main/ui/dialogs/prizewheel/WheelSpin.h"

#include <numbers>

namespace client::ui::dialogs::prizewheel {

using zel::math::Solver;

namespace {

constexpr double HALF_TURN = std::numbers::pi;
constexpr double TURN = 2 * HALF_TURN;
constexpr double SPEED = 0.8 * TURN;  // a second
constexpr int FREE_TURNS = 2;         // unless the player stops it

// Seconds
constexpr double START_TIME = 0.5;
constexpr double FULL_SPEED_TIME = 1.5;
constexpr double BRAKING_PER_HALF_TURN = 1.4;

}  // namespace

WheelSpin::WheelSpin(double targetAngle)
    : _targetAngle(targetAngle),
      _accelFcn(Solver::getCubic(START_TIME, 0, 0, FULL_SPEED_TIME, HALF_TURN, SPEED)),
      _linearFcn(Solver::getLinear(FULL_SPEED_TIME, HALF_TURN, SPEED)) {}

void WheelSpin::tick(double dt) {
    _time += dt;
    // Tried on each tick, but scheduleStop() does nothing before full speed.
    if (!_decelFcn) scheduleStop(FREE_TURNS);
}

bool WheelSpin::canStop() const {
    return _time >= FULL_SPEED_TIME && _time < _decelStart;
}

void WheelSpin::scheduleStop(int extraSpins) {
    if (!canStop()) return;
    _decelStart = _time + extraSpins * TURN / SPEED;
    const double from = _linearFcn(_decelStart);
    // The remainder can be negative, and a short way would brake too sharply. From 2.5 turns to a
    // target of 0.25 it is -0.25, which becomes 0.75 of a turn and takes 2.1 seconds.
    double way = std::fmod(_targetAngle - from, TURN);
    while (way < HALF_TURN) way += TURN;
    _finishTime = _decelStart + BRAKING_PER_HALF_TURN * way / HALF_TURN;
    _decelFcn = Solver::getCubic(_decelStart, from, SPEED, _finishTime, from + way, 0);
}

double WheelSpin::angle() const {
    if (_time < START_TIME) return 0;
    if (_time < FULL_SPEED_TIME) return _accelFcn(_time);
    // Until a stop is scheduled _decelStart is the largest double, so the empty curve is not
    // called. The minimum holds the final angle after the finish.
    return _time < _decelStart ? _linearFcn(_time) : _decelFcn(std::min(_time, _finishTime));
}

}  // namespace client::ui::dialogs::prizewheel
