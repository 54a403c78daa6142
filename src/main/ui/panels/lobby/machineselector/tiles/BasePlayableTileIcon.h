/*
 * Holds the timing and the fade state of a badge, over a box that the icon shares with its owner.
 */
#pragma once
#include "main/ui/panels/lobby/machineselector/tiles/IPlayableTileItemIcon.h"

namespace client::ui::panels::lobby::machineselector::tiles {

// A badge whose turn is to fade in, to stay, and to fade out.
class BasePlayableTileIcon : public IPlayableTileItemIcon {
public:
    static constexpr double ICON_APPEAR_TIME = 1;
    static constexpr double ICON_STAY_TIME = 2;
    static constexpr double ICON_DISAPPEAR_TIME = 1;

    explicit BasePlayableTileIcon(std::shared_ptr<UIBox> box) : _box(std::move(box)) {}

    bool tick(double dt) override;
    void tickIdle(double) override {}
    // Leaves state and tween as they are.
    void showStill() override { showAppearing(1); }
    UIBox& getUI() const override { return *_box; }

protected:
    // Can be overridden for another entrance; it gets 0 to 1 while appearing, and 1 from
    // showStill.
    virtual void showAppearing(double share) { _box->alpha(share); }

private:
    enum class State { APPEAR, STAY, DISAPPEAR };

    static GameTween tweenOf(State state);

    const std::shared_ptr<UIBox> _box;
    // Has to stand before _tween, whose initializer reads it.
    State _state = State::APPEAR;
    GameTween _tween = tweenOf(_state);
};

}  // namespace client::ui::panels::lobby::machineselector::tiles
