#pragma once
#include "machine/ReelDynamics.h"
#include "zel/math/Solver.h"

namespace machine {

// The position of a reel over the time of one spin: it waits, winds back, speeds up and runs; once a stop is planned,
// it slows down and settles on a whole position. A phase without length is passed over.
class ReelMotion {
public:
    void start(const ReelDynamics& dynamics, double delay);

    // `extraAmount` is further ground to cover while it slows down.
    double earliestFinish(const ReelDynamics& dynamics, double now) const;
    int finishPositionFor(const ReelDynamics& dynamics, double finishTime, int extraAmount) const;
    void planStop(const ReelDynamics& dynamics, double finishTime, int extraAmount);

    double positionAt(double time) const;
    bool isWaiting(double time) const { return time < _delay; }
    bool isSlowing(double time) const { return isUpToSpeed(time) && _stop && time > _stop->decelStart; }
    bool finishesWithin(double seconds, double time) const {
        return isUpToSpeed(time) && _stop && time > _stop->finishTime - seconds;
    }
    bool hasFinished(double time) const { return isUpToSpeed(time) && _stop && time >= _stop->finishTime; }

    double finishTime() const { return _stop ? _stop->finishTime : 0; }
    int finishPosition() const { return _stop ? _stop->position : 0; }

private:
    using Curve = zel::math::Curve;

    struct Stop {
        double decelStart;
        double rewindStart;
        double finishTime;
        int position;
        Curve decel;
        Curve rewind;
    };

    bool isUpToSpeed(double time) const { return time >= _linearStart; }
    double linearAt(double time) const { return _linearPosition + _speed * (time - _linearStart); }

    double _delay = 0;
    double _accelStart = 0;
    double _linearStart = 0;
    double _linearPosition = 0;
    double _speed = 1;
    Curve _charge;
    Curve _accel;
    std::optional<Stop> _stop;
};

}  // namespace machine
