#pragma once
#include "Vocabulary.h"
#include "zel/math/Solver.h"

namespace client::ui::dialogs::prizewheel {

// The angle of the prize wheel, in radians: it stands, speeds up, turns, and slows down onto its target, without a
// jerk and never backwards.
class WheelSpin {
public:
    explicit WheelSpin(double targetAngle);

    void tick(double dt);
    void stop() { scheduleStop(0); }  // it slows down from now on, where canStop()

    double angle() const;
    bool canStop() const;  // at full speed
    bool hasStopped() const { return _time >= _finishTime; }

private:
    static constexpr double NEVER = std::numeric_limits<double>::max();

    void scheduleStop(int extraSpins);

    const double _targetAngle;
    const zel::math::Curve _accelFcn;
    const zel::math::Curve _linearFcn;
    zel::math::Curve _decelFcn;
    double _time = 0;
    double _decelStart = NEVER;
    double _finishTime = NEVER;
};

}  // namespace client::ui::dialogs::prizewheel
