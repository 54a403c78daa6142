/*
 * Shows how far a wait has come, and closes when progress stays away for too long. setProgress()
 * renews both the text and the patience; cancelH() tells the listeners before it closes.
 */
#include "main/ui/dialogs/loading/ProgressLoadingDialog.h"

#include "main/Words.h"

namespace client::ui::dialogs::loading {

void ProgressLoadingDialog::initialise() {
    _percentageText = caption(percentText(_percent));
    _percentageText->setIgnoreSize(true, false);  // its width keeps changing
    initialiseSpinner(_message, {_percentageText, cancelButton(local("Cancel"), [this] { cancelH(); })}, true);
}

void ProgressLoadingDialog::setProgress(double progress) {
    // Rounded down, so that 100 isn't shown too early: 0.999 gives 99.
    _percent = std::floor(progress * 100);
    // Before initialise() there is no text yet; the number is kept in _percent, and initialise()
    // starts with it.
    if (_percentageText && !isClosed()) _percentageText->setText(percentText(_percent));
    // Progress starts the same patience anew. At 0 none was set, and no timer runs.
    if (_patience > 0s) setPatience(_patience);
}

void ProgressLoadingDialog::setPatience(Milliseconds patience) {
    _patience = patience;
    _patienceTimer.once(patience, [this] { closeAndCancelPending(); });
}

void ProgressLoadingDialog::cancelH() {
    signalCancelled.dispatch(*this);
    close();
}

}  // namespace client::ui::dialogs::loading
