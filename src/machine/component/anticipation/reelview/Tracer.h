#pragma once
#include "machine/Forward.h"
#include "machine/component/anticipation/AnticipationReel.h"

namespace machine::component::anticipation::reelview {

// What plays on one reel while the player waits for it. Once the reel stands it ends: with a flourish if it is active,
// else after a blink. Its view removes it then.
class Tracer : public Container2d {
public:
    static constexpr double FAIL_SECONDS = 0.1;

    const AnticipationReel& reel() const { return _reel; }

    void finishTracer() {
        if (_reel.isActive || !_sinceStop) _sinceStop = 0;
    }
    bool isComplete() const { return _sinceStop && *_sinceStop >= (_reel.isActive ? _flashSeconds : FAIL_SECONDS); }

    void tick(double dt) {
        if (_sinceStop) {
            *_sinceStop += dt;
            _reel.isActive ? showFlash(std::min(*_sinceStop, _flashSeconds)) : showFailure(*_sinceStop);
        }
        animate(dt);
    }

protected:
    Tracer(const AnticipationReel& reel, double flashSeconds) : _reel(reel), _flashSeconds(flashSeconds) {}

    virtual void animate(double dt) = 0;
    // So many seconds after the stop
    virtual void showFlash(double seconds) = 0;
    virtual void showFailure(double /*seconds*/) {}

private:
    const AnticipationReel _reel;
    const double _flashSeconds;
    std::optional<double> _sinceStop;
};

}  // namespace machine::component::anticipation::reelview
