/*
 * Stacks the SPIN, AUTO, STOP and win buttons in one place and shows the one that fits the state,
 * the mode and whether auto spin is on. setState() works out the visibility from these three,
 * while forceStopButton() and powerUpStopButton() change it directly without touching the stored
 * state. In free spins a separate display lies over the win button and receives the win text
 * instead of it. tick() drives the glows, the fade of the plate and the timer that leads back to
 * SPIN.
 */
#include "main/ui/panels/machine/hud/buttons/MainMachineButton.h"

#include "main/ui/panels/machine/hud/FreeSpinsDisplay.h"
#include "main/ui/panels/machine/hud/HudTheme.h"
#include "main/ui/panels/machine/hud/buttons/AutoButton.h"
#include "main/ui/panels/machine/hud/buttons/SpinButton.h"
#include "main/ui/panels/machine/hud/buttons/StopButton.h"
#include "main/ui/panels/machine/hud/buttons/WinButton.h"

namespace client::ui::panels::machine::hud::buttons {

namespace {

constexpr double PLATE_RISE = 22.18;
constexpr double PLATE_FADE_SECONDS = 0.25;

}  // namespace

MainMachineButton::MainMachineButton(const std::shared_ptr<TextureGroup>& textureGroup, bool hideAutoSpin)
    : UIBox(nullptr, "MainMachineButton"),
      _spinButton(create<SpinButton>(textureGroup, hideAutoSpin)),
      _autoButton(create<AutoButton>(textureGroup)),
      _stopButton(create<StopButton>(textureGroup)),
      _winButton(create<WinButton>(textureGroup)),
      _freeSpinsDisplay(create<FreeSpinsDisplay>(textureGroup)),
      _gamePaysText(dynamicText(textureGroup, TextStyleIDs::GAME_PAYS)) {}

void MainMachineButton::setUp() {
    getContainer()->setId(CONTAINER_ID);
    getContainer()->setTouch(true, false);  // as one button, whatever it is: the second of two taps stops the reels
    with(_gamePaysPlate, {theme().picture("panels.machine.hud.GamePaysBg"), _gamePaysText->getUI()});
    _gamePaysPlate->getContainer()->setId(GAME_PAYS_ID);
    _gamePaysPlate->setIgnoreSize();
    _gamePaysPlate->setOffset(0, -PLATE_RISE);
    _gamePaysPlate->alpha(0);
    addChild(with(theme().styled(create<UIBox>(), UIObjectIDs::SPIN_UIBOX),
                  {
                      _gamePaysPlate,
                      theme().styled(_spinButton->getUI(), UIObjectIDs::MACHINE_BUTTON_SPIN),
                      theme().styled(_autoButton->getUI(), UIObjectIDs::MACHINE_BUTTON_AUTO),
                      theme().styled(_stopButton->getUI(), UIObjectIDs::MACHINE_BUTTON_STOP),
                      theme().styled(_winButton->getUI(), UIObjectIDs::MACHINE_BUTTON_WIN),
                  }));
    addChild(theme().styled(_freeSpinsDisplay, UIObjectIDs::MACHINE_BUTTON_FREE_SPINS_DISPLAY));
    theme().styled(sharedFrom(this), UIObjectIDs::MACHINE_BUTTON);
    _spinButton->setFlashing(true);
    // setMode() hides the free spins display and setState() then hides the parts that do not fit,
    // so no part keeps its initial visibility by chance.
    setMode(Mode::STD);
    setState(State::SPIN_AGAIN);
}

void MainMachineButton::setState(State state) {
    _state = state;
    const bool isWin = state == State::WIN || state == State::DOUBLE_YOUR_WIN;
    _spinButton->setVisible(state == State::SPIN_AGAIN && !_autoSpinMode);
    _stopButton->setVisible(state == State::STOP && !_autoSpinMode);
    _autoButton->setVisible(!isWin && _autoSpinMode);
    // In free spins a state without a win leaves the win button as it is: it stays visible behind
    // the free spins display, or stays hidden after forceStopButton() until resetForSpin().
    if (isWin || _mode != Mode::FREESPINS) _winButton->setVisible(isWin);
    // Leaving the win cancels the timer, which also ends it after it has fired in tick().
    if (!isWin) _inactivityDelay.reset();
}

void MainMachineButton::setMode(Mode mode) {
    _mode = mode;
    _freeSpinsDisplay->setVisible(false);
    // Shows the win button and the display for free spins. For STD it does nothing, and the win
    // button waits for the next setState().
    resetForSpin();
}

void MainMachineButton::resetForSpin() {
    if (_mode != Mode::FREESPINS) return;
    _winButton->setVisible(true);
    _freeSpinsDisplay->setVisible(true);
}

void MainMachineButton::setAutoSpinMode(bool autoSpinMode) {
    _autoSpinMode = autoSpinMode;
    // The same state again, only to work out the visibility anew: in SPIN_AGAIN, SPIN gives way to
    // AUTO, while a win stays on show.
    setState(_state);
}

void MainMachineButton::setActive(bool active) {
    _winButton->setEnabled(active);
    _spinButton->setEnabled(active);
    _spinButton->setFlashing(active);
    _stopButton->setActive(active);
    _autoButton->setActive(active);
}

void MainMachineButton::powerUpStopButton(bool delay) {
    // Powering up also makes STOP visible, which would put it on show together with AUTO.
    if (!_autoSpinMode) _stopButton->powerUp(delay);
}

void MainMachineButton::powerDownStopButton() {
    if (!_autoSpinMode) _stopButton->powerDown();
}

// _state and _mode stay as they were, so the next setState() works out STOP and AUTO afresh.
void MainMachineButton::forceStopButton() {
    _stopButton->setVisible(!_autoSpinMode);
    _autoButton->setVisible(_autoSpinMode);
    _winButton->setVisible(false);
    _freeSpinsDisplay->setVisible(false);
}

void MainMachineButton::setWin(const std::string& text) {
    signalWinUpdated.dispatch(text);
    if (_mode == Mode::FREESPINS) {
        _freeSpinsDisplay->setWin(text);
    } else {
        _winButton->setWin(text);
    }
}

void MainMachineButton::setGamePay(std::int64_t amount, bool forceVisible) {
    // Stored even when the plate is then hidden, because addToGamePay() counts on from it: after
    // 500, adding 250 shows 750, and after a reset to 0 it shows 250.
    _gamePay = amount;
    if (amount <= 0 && !forceVisible) return hideGamePays();
    showGamePays(Core::localString->loadNumber("GAME PAYS {number}", static_cast<double>(amount)));
}

void MainMachineButton::startFreeSpinCount() {
    // Shows the plate with no text and leaves _gamePay alone.
    showGamePays({});
}

void MainMachineButton::showGamePays(const std::string& text) {
    _gamePaysText->setText(text);
    fadeGamePays(1);
}

void MainMachineButton::hideGamePays() {
    // Hiding the plate also stops the return to SPIN, so setGamePay(0) without forceVisible
    // cancels a running timer.
    _inactivityDelay.reset();
    fadeGamePays(0);
}

void MainMachineButton::fadeGamePays(double alpha) {
    // Starts from the current alpha, so a fade that is turned round halfway, say at 0.4, goes on
    // from there without a jump.
    _gamePaysFade = GameTween::fromTo(_gamePaysPlate->alpha(), alpha, PLATE_FADE_SECONDS);
}

void MainMachineButton::startInactivityTimer(double delay) {
    _inactivityDelay.emplace(delay);
}

void MainMachineButton::tick(double dt) {
    // The glow of the win button stands still during STOP, and SPIN's flash clock runs only in
    // SPIN_AGAIN. The stop button is ticked in every state, so its lamp can finish fading after
    // STOP is over.
    if (_state != State::STOP) _winButton->tick(dt);
    if (_state == State::SPIN_AGAIN) _spinButton->tick(dt);
    _stopButton->tick(dt);
    if (_gamePaysFade) {
        _gamePaysFade->tick(dt);
        _gamePaysPlate->alpha(_gamePaysFade->getValue());
        if (_gamePaysFade->isComplete()) _gamePaysFade.reset();
    }
    // A finished delay is kept while the win button is pressed and tested again on each tick; once
    // the finger is up, setState() clears it.
    if (_inactivityDelay) {
        _inactivityDelay->tick(dt);
        // Not under a finger that has come down to take the win.
        if (_inactivityDelay->isComplete() && !_winButton->isPressed()) setState(State::SPIN_AGAIN);
    }
}

}  // namespace client::ui::panels::machine::hud::buttons
