#pragma once
#include "Vocabulary.h"
#include "zel/anim/Timeline.h"

namespace client::chests::views {

// Sweeps a sheen up and down all tiles of the tray at once.
class SheenSyncAnimator {
public:
    void tick(double dt) {
        constexpr double FROM = -50;
        constexpr double WAY = 90;
        _tween.tick(dt);
        _tween.isComplete() ? _tween.reverse() : void(offsetY = FROM + WAY * _tween.getValue());
    }

    double offsetY = 0;

private:
    GameTween _tween = GameTween::fromTo(0, 1, 2, TweenFcn::inOutSine);
};

// Boxes that are ready jump, shake and fall back, all in step.
class ChestSyncAnimator : public Object {
public:
    void tick(double dt) { _motion.tick(dt); }

    double offsetY = 0;
    double rotation = 0;   // degrees
    double glowAlpha = 0;  // of the light behind the box

protected:
    void setUp() override { wobble(); }

private:
    void wobble();

    Timeline _motion;
};

struct TrayAnimators {
    void tick(double dt) {
        sheen.tick(dt);
        chest->tick(dt);
    }

    SheenSyncAnimator sheen;
    const std::shared_ptr<ChestSyncAnimator> chest = create<ChestSyncAnimator>();
};

}  // namespace client::chests::views
