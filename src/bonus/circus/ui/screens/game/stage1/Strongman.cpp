/*
 * Plays the strongman's blow as a leap and an animation that run side by side. kick() starts both,
 * and callbacks on frames of the swing do the rest: the sounds, signalHammerConnect, the leap home
 * and, on the last frame, signalCompleted. Which of the two animations is visible also decides
 * which one tick() advances.
 */
#include "bonus/circus/ui/screens/game/stage1/Strongman.h"

namespace bonus::circus::ui::screens::game::stage1 {

namespace {

constexpr Point RESTING_PLACE{129.1, 575.1};
constexpr double LEAP_SECONDS = 0.4;
constexpr int WHOOSH_FRAME = 29;
constexpr int IMPACT_FRAME = 35;

}  // namespace

void Strongman::setUp() {
    setPosition(RESTING_PLACE.x, RESTING_PLACE.y);
    addChild(_idle);
    addChild(_swing);
    _swing->stop();
    _swing->visible(false);
    _swing->setFrameCallback(WHOOSH_FRAME, this, [this] { _props.sfx.hammerDownSfx->play(); });
    _swing->setFrameCallback(IMPACT_FRAME, this, &Strongman::connectH);
    _swing->setLabelCallback("home", this, [this] { leapTo(RESTING_PLACE); });
    _swing->setFrameCallback(_swing->getFrameCount() - 1, this, &Strongman::swungH);
}

void Strongman::kick(Point spot) {
    leapTo(spot);
    _props.sfx.toughmanGruntSfx->play();
    _idle->visible(false);
    _swing->visible(true);
    _swing->gotoAndStop(0);
    _swing->play();
}

void Strongman::leapTo(Point place) {
    // Leaps from where he is now, so a leap that replaces an unfinished one makes no jump.
    _from = getPosition();
    _to = place;
    _leap.emplace(0, 1, LEAP_SECONDS, TweenFcn::inOutSine);
}

void Strongman::connectH() {
    _props.sfx.axImpactWoodSfx->play();
    _props.sfx.puckUpSfx->play();
    signalHammerConnect.dispatch();
}

void Strongman::swungH() {
    _swing->visible(false);
    // From here tick() advances the idle animation and no longer the swing, until the next kick().
    _idle->visible(true);
    _idle->gotoAndStop(0);
    _idle->play();
    signalCompleted.dispatch();
}

void Strongman::tick(double dt) {
    if (_leap) {
        _leap->tick(dt);
        // std::lerp gives exactly _to at 1, so he lands on the spot without rounding error.
        setPosition(std::lerp(_from.x, _to.x, _leap->getValue()), std::lerp(_from.y, _to.y, _leap->getValue()));
        if (_leap->isComplete()) _leap.reset();
    }
    (_idle->visible() ? _idle : _swing)->tick(dt);
}

}  // namespace bonus::circus::ui::screens::game::stage1
