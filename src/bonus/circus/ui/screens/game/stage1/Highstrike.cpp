/*
 * Plays one hit on a high striker, from the blow to the puck's return. showStrike() turns the
 * strength into a Motion and starts the rise; tick() then runs the rise and, after it, the fall.
 * The top of the rise is where the bell swings and the win or the clown appears. The end of the
 * fall plays the verdict and sends signalAnimComplete, and the next strike should wait for that,
 * since _rise and _fall both set the puck's height.
 */
#include "bonus/circus/ui/screens/game/stage1/Highstrike.h"

#include "base/Random.h"
#include "bonus/circus/ui/screens/Lettering.h"
#include "main/Core.h"

namespace bonus::circus::ui::screens::game::stage1 {

namespace {

using Strength = CircusResult::Strength;

constexpr double STRIKER_SCALE = 0.9;
constexpr double BELL_SCALE = 0.46611;
constexpr double BELL_HEIGHT = -300;
// Up is negative, so MIN_LOW is the highest point of a weak hit, 50 short of the bell.
constexpr double MIN_LOW = -250;
constexpr double MAX_LOW = -150;
constexpr double CLOWN_HEIGHT = -284;  // of his sign, which the strongman's mallet must not hide
constexpr double POP_IN_SECONDS = 0.3;
constexpr double HOLD_SECONDS = 1;
constexpr double FADE_SECONDS = 0.6;

}  // namespace

void Highstrike::setUp() {
    setId(ID);
    setScale(STRIKER_SCALE, STRIKER_SCALE);
    setTounchBounds(Rectangle{-66, -350, 132, 430});
    _tower->gotoAndStop(_look);
    // Starts each look at another lamp frame. The product comes before the division, as _look /
    // getFrameCount() would be 0 in integers: look 1 of 4 with 20 lamp frames starts at 5.
    _lamps->gotoAndPlay(_look * _lamps->getFrameCount() / _tower->getFrameCount());
    _bell->gotoAndStop(0);
    _bell->setScale(BELL_SCALE, BELL_SCALE);
    addChild(_tower);
    addChild(_lamps);
    addChild(_puck);
    addChild(_bell);
}

Highstrike::Motion Highstrike::motionOf(Strength strength) const {
    if (strength == Strength::MEDIUM) return {BELL_HEIGHT, 0.4, 0.8, -200, 0.3, _props.sfx.mediumSfx.get()};
    // Whatever is neither medium nor weak rises like this, a clown included.
    if (strength != Strength::WEAK) return {BELL_HEIGHT, 0.2, 0.75, -40, 1.5, _props.sfx.highSfx.get()};
    const double height = MIN_LOW + std::floor(base::random() * (MAX_LOW - MIN_LOW + 1));
    const double factor = (height - MIN_LOW) / (MAX_LOW - MIN_LOW);
    // A higher rise takes longer: -250 has factor 0 and takes 0.602 seconds, -150 has factor 1 and
    // takes 0.402.
    const double seconds = 0.4 + 0.2 * (1.01 - factor);
    Log::debug(this, "powerRand :", height, "powerFactor :", factor, "_powerTime :", seconds);
    return {height, seconds, seconds, 0, 0, _props.sfx.lowSfx.get()};
}

void Highstrike::showStrike(const CircusResult::Hit& hit) {
    _hit = hit;
    _motion = motionOf(hit.strength);
    _rise.emplace(0, _motion.height, _motion.riseSeconds, TweenFcn::outSine);
}

void Highstrike::tick(double dt) {
    _lamps->tick(dt);
    _bell->tick(dt);
    // The fall goes before the rise, so a fall that rise() begins in this tick first moves in the
    // next one, and the puck is at its top for a tick.
    if (_fall) fall(dt);
    if (_rise) rise(dt);
    _timeline.tick(dt);
    if (_clown) {
        // The tween stands still until there is a clown, so the sign swells from the moment it is
        // added.
        _clownSize.tick(dt);
        _clown->setScale(_clownSize.getValue(), _clownSize.getValue());
    }
}

void Highstrike::rise(double dt) {
    const bool rings = _motion.bellVolume > 0;
    const bool wasBelow = _puck->y() > _motion.bellHeight;
    _rise->tick(dt);
    _puck->setY(_rise->getValue());
    // Sounds the gong in the one tick that crosses bellHeight. With -40, a step from -30 to -70
    // rings, and the step after it starts above the line and does not.
    if (rings && wasBelow && _puck->y() <= _motion.bellHeight) {
        _props.sfx.gongSfx->setVolume(_motion.bellVolume);
        _props.sfx.gongSfx->play();
        const double sinceHit = _motion.riseSeconds - _rise->getRemainingTime();
        if (_hit.strength != Strength::MEDIUM) {
            Log::debug(this, "HIGH end ", _motion.riseSeconds, "HIGH delay ", sinceHit);
        }
    }
    if (!_rise->isComplete()) return;

    Log::debug(this, "fall amnt :", _puck->y());
    _rise.reset();
    if (rings) _bell->gotoAndPlay(0);
    _fall = GameTween::fromTo(_puck->y(), 0, _motion.fallSeconds, TweenFcn::inSine);
    // Takes away the amount of an earlier hit, which may still be on show, before the timeline
    // that fades it is cleared.
    if (_winText) std::exchange(_winText, nullptr)->removeSelf();
    _timeline.clear();
    // Returns before the check for a win, so a clown shows no amount.
    if (_hit.strength == Strength::CLOWN) return showClown();
    if (_hit.paid() > 0) showWin();
}

void Highstrike::fall(double dt) {
    _fall->tick(dt);
    _puck->setY(_fall->getValue());
    if (!_fall->isComplete()) return;
    _fall.reset();
    _props.sfx.wheelClicks[0]->play();
    _motion.verdict->play();
    signalAnimComplete.dispatch();
}

void Highstrike::showClown() {
    _props.sfx.highStrikerClownSfx->play();
    // A striker that is hit by a second clown repeats the sound, but neither builds the sign nor
    // signals again.
    if (_clown) return;
    _tower->alpha(0.5);
    _lamps->visible(false);
    const auto words = _props.label({}, kabel(21, GREEN, {glow(INK, 3)}), 0);
    words->setMultiline(true, true, 150);
    words->write(Core::localString->load("NEXT ROUND UNLOCKED!"));
    _clown = create<Container2d>();
    _clown->setY(CLOWN_HEIGHT);
    _clown->addChild(_props.picture("HighStrikeClown"));
    _clown->addChild(words);
    addChild(_clown);
    signalClownShown.dispatch();
}

void Highstrike::showWin() {
    _winText = _props.amount(_timeline, _hit.paid(), prizeStyle(), 140, {0, -320}, 50, POP_IN_SECONDS);
    addChild(_winText);
    _timeline.wait(POP_IN_SECONDS + HOLD_SECONDS).fadeOut(_winText, FADE_SECONDS, TweenFcn::outSine);
}

}  // namespace bonus::circus::ui::screens::game::stage1
