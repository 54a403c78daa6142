/*
 * Celebrates a won jackpot with fireworks, confetti, flying coins and a number that counts up.
 * tick() drives the sequence: the number grows in and counts to the full win, then the end tween
 * holds it, fades it out and lets the dialog close. _isLeaving marks the start of the fade, where
 * the main animation goes on to its outro. Pausing and destroying both go through fallSilent().
 */
#include "main/jackpots/views/JackpotWinDialog.h"

#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/jackpots/views/JackpotCounter.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/spinwin/ConfettiManager.h"
#include "vq/sfx/Sounds.h"

namespace client::jackpots::views {

namespace {

constexpr double RISE = 70;  // of the words and the coins over the middle of the screen
constexpr double NUMBER_DROP = 95;
constexpr double NUMBER_SCALE = 1.25;
constexpr double APPEAR_DELAY = 0.1;  // seconds, as all below
constexpr double COUNT_UP = 5;
// Runs from the end of the count, as _end is not ticked before. The whole show takes about 0.1 + 5
// + 5 + 0.5 = 10.6 seconds.
constexpr double HOLD = 5;
constexpr double OUTRO = 0.5;
constexpr double FIREWORKS = 10;
// Spares the text from being rebuilt on each tick while it counts.
constexpr int TICKS_PER_CHANGE = 4;

// Takes and returns the tween by value, so a delayed one can be built right in the constructor's
// initializer list.
GameTween after(double delay, GameTween tween) {
    tween.setDelay(delay);
    return tween;
}

}  // namespace

JackpotWinDialog::JackpotWinDialog(std::int64_t coins)
    : _coins(static_cast<double>(coins)),
      _animation(create<AtlasAnimation2d>(Gui::guiTextureGroup->getAnimation("jackpotwin"), false)),
      _number(1),
      _growth(0, 1, 1),
      _countUp(after(APPEAR_DELAY, GameTween::fromTo(0, _coins, COUNT_UP))),
      _end(after(HOLD, GameTween::fromTo(1, 0, OUTRO))) {
    hideModal();  // the fireworks have a shade of their own
}

void JackpotWinDialog::initialise() {
    _sky->addChild(_fireworks.getBackdrop());
    _sky->addChild(_fireworks.getDisplay());
    _animation->setY(-RISE);
    _animation->setLabelCallback("intro_end", this, [this] {
        // Holds the animation at the end of its intro until tickEnd() sends it on; once leaving,
        // it must not be stopped again.
        if (!_isLeaving) _animation->stop();
    });
    _numberBox->addChild(_number.getRootDisplay());
    _numberBox->setY(NUMBER_DROP);
    _numberBox->setAlpha(0);
    write(_coins);
    const auto stage = create<Container2d>();
    // The order of adding puts the sky at the back and the number in front.
    stage->addChild(_sky);
    stage->addChild(_animation);
    stage->addChild(_numberBox);
    initialisePopup(stage, false);
    resizeH();
}

void JackpotWinDialog::resizeH() {
    // Positions count from the middle of the screen, so a screen of 1000 by 600 puts the sky's
    // corner at -500, -300.
    _sky->setPosition(-Core::screenWidth / 2, -Core::screenHeight / 2);
    _fireworks.setShadeSize({0, 0, Core::screenWidth, Core::screenHeight});
}

void JackpotWinDialog::endOpen() {
    _fireworks.start(FIREWORKS);
    Gui::confettiManager->start(50);
    Gui::fountainOverlay->spawnCoinsForTimePeriod(COUNT_UP, 0, {.settings = {.centerOffset = {0, -RISE}}});
    PopupDialog::endOpen();
}

// One that opens over it is heard alone.
void JackpotWinDialog::onPause() {
    PopupDialog::onPause();
    fallSilent();
}

void JackpotWinDialog::onResume() {
    PopupDialog::onResume();
    // The fireworks start over with their full time. The counting sound needs no call here,
    // because tickCount() starts it again if the count is still running.
    if (isOpen() && !_isLeaving) _fireworks.start(FIREWORKS);
}

void JackpotWinDialog::tick(double dt) {
    const Hold hold(*this);
    PopupDialog::tick(dt);
    _fireworks.tick(dt);
    _animation->tick(dt);
    _growth.tick(dt);
    const double scale = NUMBER_SCALE * TweenFcn::outBack(_growth.getValue());
    _numberBox->setScale(scale, scale);
    _numberBox->setAlpha(_isLeaving ? _end.getValue() : _growth.getValue());
    // The tick that completes the count still goes to tickCount(), and _end first moves on the one
    // after.
    _countUp.isComplete() ? tickEnd(dt) : tickCount(dt);
}

void JackpotWinDialog::tickCount(double dt) {
    _countUp.tick(dt);
    if (!_countUpS) _countUpS = Core::sfxEngine->playQuickSfx(vq::sfx::CoinCountUpS, 0.6, 0);
    if (_countUp.isComplete()) stopCountUpSound();
    // Lets every fourth tick through and also the completing one, so that the last text written is
    // the full win.
    if (!_countUp.isComplete() && ++_ticksSinceChange % TICKS_PER_CHANGE != 0) return;
    write(_countUp.getValue());
}

void JackpotWinDialog::tickEnd(double dt) {
    _end.tick(dt);
    // The value falls below 1 only after the hold. The condition stays true on later ticks, and
    // the exchange makes the jump to the outro happen just once.
    if (_end.getValue() < 1 && !std::exchange(_isLeaving, true)) {
        _animation->gotoAndPlay(_animation->getLabelFrameId("outro_begin"));
    }
    if (_end.isComplete()) close();
}

void JackpotWinDialog::write(double coins) {
    _number.setText(JackpotCounter::format(coins));
}

void JackpotWinDialog::stopCountUpSound() {
    // The handle is cleared as it is taken, so a repeated call finds nothing to stop.
    if (const auto sound = std::exchange(_countUpS, nullptr)) sound->stop();
}

void JackpotWinDialog::fallSilent() {
    _fireworks.stop();
    _fireworks.tick(0);  // which ends their sound
    stopCountUpSound();
}

void JackpotWinDialog::destroy() {
    fallSilent();
    PopupDialog::destroy();
}

}  // namespace client::jackpots::views
