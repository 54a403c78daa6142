/*
 * Shows a clown who idles until kick() starts his swing, signals when the hammer lands, and idles
 * again after the last frame. _idle and _swing take turns, and the visibility of _idle is the
 * state that tells which one runs.
 */
#pragma once
#include "bonus/circus/ui/screens/game/Props.h"

namespace bonus::circus::ui::screens::game::stage2 {

// He fidgets beside the wheel, until he may start it with his hammer.
class Clown : public Container2d {
public:
    explicit Clown(const Props& props) : _props(props) {}

    Signal<> signalHammerConnect;

    void kick() {
        _props.sfx.clownGruntSfx->play();
        setSwinging(true);
        _swing->gotoAndPlay(0);
    }

    // Ticks the visible animation alone, so a hidden swing can't reach its callbacks.
    void tick(double dt) { _idle->visible() ? _idle->tick(dt) : _swing->tick(dt); }

protected:
    void setUp() override {
        setId("Clown");
        addChild(_idle);
        addChild(_swing);
        setSwinging(false);
        _swing->setFrameCallback(WHOOSH_FRAME, this, [this] { _props.sfx.hammerDownSfx->play(); });
        _swing->setFrameCallback(IMPACT_FRAME, this, [this] {
            signalHammerConnect.dispatch();
            _props.sfx.clownHitSfx->play();
        });
        // Nothing is signalled at the end of the swing; a listener learns of the impact only.
        _swing->setFrameCallback(_swing->getFrameCount() - 1, this, [this] { setSwinging(false); });
    }

private:
    static constexpr int WHOOSH_FRAME = 4;
    static constexpr int IMPACT_FRAME = 6;

    void setSwinging(bool isSwinging) {
        _swing->visible(isSwinging);
        _idle->visible(!isSwinging);
        // Rewinds in both directions. When a swing starts, this readies the idle animation, which
        // waits unticked at frame 0.
        _idle->gotoAndStop(0);
        _idle->play();
    }

    const Props _props;
    const std::shared_ptr<AtlasAnimation2d> _idle = _props.resources.createAnimation("ClownIdle");
    const std::shared_ptr<AtlasMovie2d> _swing = _props.resources.createMovie("ClownAnim", 15);
};

}  // namespace bonus::circus::ui::screens::game::stage2
