#pragma once
#include "machine/Forward.h"

namespace machine::component::background {

// Fades the look of free spins in over the usual one, and out again. Either may be missing.
class FreeSpinFade {
public:
    void setDisplays(std::shared_ptr<Display2d> normal, std::shared_ptr<Display2d> freeSpin);
    bool hasFreeSpinLook() const { return _freeSpin != nullptr; }
    double level() const { return _level; }  // 0: the usual look, 1: that of free spins

    void fadeTo(double ratio, double time);
    bool tick(double dt);  // whether a fade ended with it

private:
    void show(bool normal, bool freeSpin);

    std::shared_ptr<Display2d> _normal;
    std::shared_ptr<Display2d> _freeSpin;
    std::optional<GameTween> _tween;
    double _level = 0;
    double _target = 0;
};

}  // namespace machine::component::background
