#pragma once
#include "Vocabulary.h"
#include "zel/math/Solver.h"

namespace client::ui::dialogs::prizewheel {

// The angle of a wheel that waits, speeds up, cruises until it is given a target, and comes to rest on that. Angles are
// radians and are never wrapped. Each spin goes on from where the last one ended, and its target counts from there.
class WheelDynamics : public Object {
public:
    explicit WheelDynamics(bool spinning = true, double turnsPerSecond = 0.8);

    Signal<> signalDecerlate;  // each once a spin
    Signal<> signalStopped;

    void spin();  // once for each spin, and not from inside getAngle()
    void stopSpining() { _spinning = false; }
    void setTargetAngle(double angle) { _targetAngle = angle; }
    void stop(int turns);  // on the target, after so many more; at once and harder with 0
    void brakeSoftly();    // at once, while it cruises
    double getAngle(double dt);

    bool spinning() const { return _spinning; }
    bool isCruising() const;
    bool stopPoweredUp() const { return _stopPoweredUp; }
    bool stopPoweredDown() const { return _stopPoweredDown; }

private:
    struct Braking {
        double start;
        double finish;
        zel::math::Curve curve;
    };

    void planStop(int turns, double secondsEachHalfTurn);
    double angleOfSpin();
    void announceBraking();

    const double _speed;
    const zel::math::Curve _acceleration;
    const zel::math::Curve _cruise;
    std::optional<Braking> _braking;
    std::optional<double> _targetAngle;
    double _spinTime = 0;
    double _newStart = 0;     // the last spin's target
    double _newStartAdd = 0;  // where this one began
    bool _spinning;
    bool _stopPoweredUp = false;
    bool _stopPoweredDown = false;
};

}  // namespace client::ui::dialogs::prizewheel
