#pragma once
#include "bonus/circus/CircusResult.h"
#include "bonus/circus/ui/screens/game/Props.h"

namespace bonus::circus::ui::screens::game::stage1 {

// One high striker: a hit drives its puck up towards the bell, and it shows what that has won.
class Highstrike : public Container2d {
public:
    static constexpr const char* ID = "Striker";

    Highstrike(const Props& props, int look) : _props(props), _look(look) {}

    Signal<> signalClownShown;
    Signal<> signalAnimComplete;  // the puck is back

    void showStrike(const CircusResult::Hit& hit);
    void tick(double dt);

protected:
    void setUp() override;

private:
    struct Motion {
        double height;  // negative, as up is
        double riseSeconds;
        double fallSeconds;
        double bellHeight = 0;  // at which it is heard
        double bellVolume = 0;  // 0: it does not ring
        SoundItem* verdict = nullptr;
    };

    Motion motionOf(CircusResult::Strength strength) const;
    void rise(double dt);
    void fall(double dt);
    void showClown();
    void showWin();

    const Props _props;
    const int _look;
    const std::shared_ptr<AtlasMovie2d> _tower = _props.resources.createMovie("HighStrike", 0);
    const std::shared_ptr<Quad2d> _puck = _props.picture("HighStrikePuck");
    const std::shared_ptr<AtlasMovie2d> _bell = _props.resources.createMovie("HighStrikeGong", 15);
    const std::shared_ptr<AtlasAnimation2d> _lamps = _props.resources.createAnimation("HighStrikeLamps");
    std::shared_ptr<Container2d> _clown;
    GameTween _clownSize = GameTween::fromTo(0, 1, 0.4, TweenFcn::outBack);
    CircusResult::Hit _hit;
    Motion _motion{};
    std::optional<GameTween> _rise;
    std::optional<GameTween> _fall;
    std::shared_ptr<Label> _winText;
    Timeline _timeline;
};

}  // namespace bonus::circus::ui::screens::game::stage1
