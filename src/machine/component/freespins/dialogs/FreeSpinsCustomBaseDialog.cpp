/*
 * Gives the free-spin dialogs their shared opening and closing. startOpen() begins a pop-in if the
 * derived class asked for one, tick() drives it and reports the dialog open at its end, and a
 * click on the shade closes an active dialog that allows it.
 */
#include "machine/component/freespins/dialogs/FreeSpinsCustomBaseDialog.h"

#include "main/Core.h"
#include "main/common/purchasing/managers/MultiXpManager.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace machine::component::freespins::dialogs {

namespace {

constexpr double MIN_SCALE = 0.7;
constexpr double POP_IN_TIME = 0.7;  // seconds

}  // namespace

void FreeSpinsCustomBaseDialog::initialise() {
    Core::multiXpManager->pause();
    _closesOnTap = true;
}

void FreeSpinsCustomBaseDialog::forceFinish() {
    // Taps stop closing it here, unless a derived closesOnTap() says otherwise.
    _closesOnTap = false;
    forceCloseState(STATE_FORCE_CLOSE_AFTER_COMPLETE);
    AnnounceBaseDialog::forceFinish();
}

void FreeSpinsCustomBaseDialog::shadeTouchedH(const SwipeEvent& event) {
    // All dialogs share the one shade.
    if (event.getType() == SwipeEvent::CLICK && isActive() && closesOnTap()) close();
}

void FreeSpinsCustomBaseDialog::startOpen(bool /*animated*/) {
    if (_preventAnimatedOpen) _popupActive = false;
    Core::dialogEngine->getModalContainer()->signalTouch.add(this, &FreeSpinsCustomBaseDialog::shadeTouchedH);
    AnnounceBaseDialog::startOpen(false);
    if (!_popupActive || !isOpen()) return;
    _openTween = GameTween::fromTo(0, 1, POP_IN_TIME, TweenFcn::easeOutExpo);
    // Sets the first frame, so the dialog does not flash at full size before the first tick.
    popTo(0);
}

void FreeSpinsCustomBaseDialog::tick(double dt) {
    AnnounceBaseDialog::tick(dt);
    if (!_openTween) return;
    _openTween->tick(dt);
    popTo(_openTween->getValue());
    if (!_openTween->isComplete()) return;
    _openTween.reset();
    processBounds();
    endOpen();
}

// Runs from 0 to 1: at 0.5 the scale is 0.7 + 0.3 * 0.5 = 0.85.
void FreeSpinsCustomBaseDialog::popTo(double shown) {
    const double scale = MIN_SCALE + (1 - MIN_SCALE) * shown;
    _display->setScale(scale, scale);
    _display->setAlpha(shown);
}

}  // namespace machine::component::freespins::dialogs
