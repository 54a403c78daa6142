/*
 * Counts the dialogs that pause the machine, from their first time on top until they are
 * destroyed, and passes openings and closings on to the event bus.
 */
#include "main/ui/dialogs/CHDialogEngine.h"

#include "base/Gate.h"
#include "zel/ui/dialog/DialogEvent.h"

namespace client::ui::dialogs {

void CHDialogEngine::openNextDialog() {
    DialogEngine::openNextDialog();
    if (!_activeDialog || !_activeDialog->pausesMachine()) return;
    auto& destroyed = _activeDialog->signalDestroyed;
    if (destroyed.hasEventListener(this, &CHDialogEngine::pausingDialogDestroyedH)) return;  // it was on top before
    destroyed.add(this, &CHDialogEngine::pausingDialogDestroyedH);
    ++_pausingDialogs;
    // Sent for each such dialog, while resuming is sent once: two of them give two pauses and one
    // resume.
    signalPauseMachine.dispatch();
}

void CHDialogEngine::pausingDialogDestroyedH() {
    if (--_pausingDialogs == 0) signalResumeMachine.dispatch();
}

void CHDialogEngine::dialogPostOpen(DisplayDialog& dialog) {
    DialogEngine::dialogPostOpen(dialog);
    _eventBus.dispatchEvent(DialogEvent(DialogEvent::POST_OPENED, dialog));
}

void CHDialogEngine::dialogPostCloseH(DisplayDialog& dialog) {
    // A listener that fails does not keep the dialog on the screen.
    base::Gate::enter([&] { _eventBus.dispatchEvent(DialogEvent(DialogEvent::POST_CLOSED, dialog)); });
    // Comes after the event, so that listeners hear of the dialog before the base class finishes
    // with it.
    DialogEngine::dialogPostCloseH(dialog);
}

}  // namespace client::ui::dialogs
