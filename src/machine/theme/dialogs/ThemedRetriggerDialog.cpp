/*
 * Shows a card for added free spins that grows, holds and shrinks, and then closes by itself. Each
 * phase has a tween in _scale, which tick() advances and puts on the display; when it is complete
 * the next phase is entered. A click on the shade or the picture cuts this short through
 * forceFinish(), which goes straight to shrinking.
 */
#include "machine/theme/dialogs/ThemedRetriggerDialog.h"

#include "main/Core.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace machine::theme::dialogs {

namespace {

constexpr double GROW_TIME = 0.5;  // seconds
constexpr double SHRINK_TIME = 0.2;

}  // namespace

void ThemedRetriggerDialog::setUp() {
    AnnounceBaseDialog::setUp();
    _view.closeWithMachine();
}

void ThemedRetriggerDialog::initialise() {
    _ui = _view.build(card(_spins), _textureGroup);
    initialiseDisplay(_ui->getDisplay());
    // Starts at nothing, so the card is not seen at full size before the first tick.
    _display->setScale(0, 0);
    // A dialog that was already forced to finish has its shrinking tween, and growing would
    // replace it.
    if (!isForceFinished()) enter(Phase::GROWING);

    Core::dialogEngine->getModalContainer()->signalTouch.add(this, [this](const SwipeEvent& event) {
        if (!isForceFinished()) touchedH(event);
    });
    // takesTouches() decides about the picture alone; the shade's listener above is added in any
    // case.
    _view.picture().setTouch(takesTouches());
    _view.picture().signalTouch.add(this, &ThemedRetriggerDialog::touchedH);
    Log::debug(this, "initialised");
}

void ThemedRetriggerDialog::touchedH(const SwipeEvent& event) {
    // All dialogs share the one shade.
    if (event.getType() == SwipeEvent::CLICK && isActive()) forceFinish();
}

void ThemedRetriggerDialog::forceFinish() {
    enter(Phase::SHRINKING);
    forceCloseState(STATE_FORCE_CLOSE_AFTER_COMPLETE);
    AnnounceBaseDialog::forceFinish();
}

void ThemedRetriggerDialog::enter(Phase phase) {
    _phase = phase;
    // Holding runs from 1 to 1: the size stays, and the tween serves as a timer for holdTime().
    // tick() uses the tween unchecked, so a phase has to be entered before the first tick.
    _scale = phase == Phase::GROWING   ? GameTween::fromTo(0, 1, GROW_TIME, TweenFcn::inExpo)
             : phase == Phase::HOLDING ? GameTween::fromTo(1, 1, holdTime())
                                       : GameTween::fromTo(1, 0, SHRINK_TIME);
}

void ThemedRetriggerDialog::tick(double dt) {
    AnnounceBaseDialog::tick(dt);
    _scale->tick(dt);
    _display->setScale(_scale->getValue(), _scale->getValue());
    // With a hold of 2 seconds the whole takes 0.5 + 2 + 0.2 = 2.7 seconds. The end of the
    // shrinking closes the dialog and enters no further phase.
    if (!_scale->isComplete()) return;
    if (_phase == Phase::SHRINKING) return close();
    enter(_phase == Phase::GROWING ? Phase::HOLDING : Phase::SHRINKING);
}

}  // namespace machine::theme::dialogs
