#pragma once
#include "Vocabulary.h"

namespace client::ui::dialogs {

// Tweens that run side by side, each showing its value in its own way. Their owner ticks them.
//
//     _motions.add(GameTween::fromTo(0, 1, 0.5), [this](double alpha) { _title->alpha(alpha); });
class Motions {
public:
    using Show = std::function<void(double value)>;  // it only shows: it adds no motion, and ends nothing

    void add(GameTween tween, Show show) {
        show(tween.getValue());
        _running.push_back({tween, std::move(show)});
    }

    void tick(double dt) {
        for (Motion& motion : _running) {
            motion.tween.tick(dt);
            motion.show(motion.tween.getValue());
        }
        std::erase_if(_running, [](const Motion& motion) { return motion.tween.isComplete(); });
    }

    void finish() { tick(std::numeric_limits<double>::max()); }  // all stand where they end

private:
    struct Motion {
        GameTween tween;
        Show show;
    };

    std::vector<Motion> _running;
};

}  // namespace client::ui::dialogs
