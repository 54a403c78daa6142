#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::coinswarm {

// One thing that flies in a swarm. It waits at its start for its delay, and ends after its life.
class IconSwarmItem {
public:
    virtual ~IconSwarmItem() = default;

    // True once it has ended.
    bool tick(double dt) {
        _age += dt;
        pose(std::clamp(_age, 0.0, _life));
        return _age >= _life;
    }
    virtual bool isSlowState() const { return false; }
    virtual void destroy() {}  // hands over what it carries
    const std::shared_ptr<Display2d>& getDisplay() const { return _display; }

protected:
    IconSwarmItem(std::shared_ptr<Display2d> display, double delay, double life)
        : _display(std::move(display)), _age(-delay), _life(life) {}

    virtual void pose(double age) = 0;  // in seconds since its delay ended

    // How far a change of some duration has come at an age, from 0 to 1.
    static double progress(double age, double duration, double start = 0) {
        return std::clamp((age - start) / duration, 0.0, 1.0);
    }

    const std::shared_ptr<Display2d> _display;

private:
    double _age;
    const double _life;
};

}  // namespace client::ui::panels::coinswarm
