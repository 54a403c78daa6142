/*
 * Shows the spinner with a Cancel button and reports the first close through signalCancelled.
 */
#include "main/ui/dialogs/loading/CancelLoadingDialog.h"

namespace client::ui::dialogs::loading {

void CancelLoadingDialog::initialise() {
    enableDefaultClose();
    initialiseSpinner(_message, {cancelButton(local("Cancel"), closing())}, true);
}

void CancelLoadingDialog::close() {
    // The flag is set before the signal goes out, so a listener that calls close() again causes no
    // second one.
    if (!std::exchange(_isCancelled, true)) signalCancelled.dispatch(*this);
    SpinnerDialog::close();
}

}  // namespace client::ui::dialogs::loading
