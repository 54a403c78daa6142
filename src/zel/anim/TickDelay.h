#pragma once

namespace zel::anim {

// A wait of fixed length. It has no clock: whoever owns it calls tick() with the seconds that passed.
class TickDelay {
public:
    explicit TickDelay(double duration) : _duration(duration) {}

    // Answers the seconds past the end, so that what follows loses no time.
    double tick(double dt) {
        _t += dt;
        if (_t < _duration) return 0;
        const double overrun = _t - _duration;
        _t = _duration;
        return overrun;
    }

    bool isComplete() const { return _t >= _duration; }

protected:
    double _duration;
    double _t = 0;
};

}  // namespace zel::anim
