#pragma once
#include "bonus/circus/ui/screens/game/Props.h"

namespace bonus::circus::ui::screens::game::stage1 {

// He shows off at his resting place, leaps to a striker, swings, and leaps home.
class Strongman : public Container2d {
public:
    explicit Strongman(const Props& props) : _props(props) {}

    Signal<> signalHammerConnect;
    Signal<> signalCompleted;

    void kick(Point spot);
    void tick(double dt);

protected:
    void setUp() override;

private:
    void leapTo(Point place);
    void connectH();
    void swungH();

    const Props _props;
    const std::shared_ptr<AtlasAnimation2d> _idle = _props.resources.createAnimation("StrongManIdle");
    const std::shared_ptr<AtlasAnimation2d> _swing = _props.resources.createAnimation("StrongMan", false);
    Point _from;
    Point _to;
    std::optional<GameTween> _leap;
};

}  // namespace bonus::circus::ui::screens::game::stage1
