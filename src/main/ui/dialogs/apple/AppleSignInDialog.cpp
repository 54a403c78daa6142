/*
 * Starts an Apple sign-in behind a spinner, and on either answer reports the outcome through a
 * signal and closes.
 */
#include "main/ui/dialogs/apple/AppleSignInDialog.h"

#include "main/Core.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"
#include "zel/apple/AppleSignInManager.h"

namespace client::ui::dialogs::apple {

void AppleSignInDialog::initialise() {
    initialiseSpinner(local("Sign In with Apple..."));
    // Both handlers go on before signIn(), since the answer may come at once.
    Core::apple->signalAuthSuccess.add(this, [this] { end(signalSuccess); });
    Core::apple->signalAuthError.add(this, &AppleSignInDialog::errorH);
    Core::apple->signIn();
}

void AppleSignInDialog::errorH() {
    error::ErrorDialogProperties failure(local("Failed to sign in with Apple. Try again later."));
    failure.title.clear();
    failure.continueButtonLabel = local("Ok");
    failure.hasReportButton = false;
    Dialog::openError(failure);
    end(signalFail);
}

void AppleSignInDialog::end(Signal<>& outcome) {
    // The handlers that dispatch() runs may let go of the dialog, so the hold keeps it alive until
    // close() is done.
    const Hold hold(*this);
    // Core::apple is shared, and a later answer must not end this dialog again.
    Core::apple->signalAuthSuccess.removeOwner(*this);
    Core::apple->signalAuthError.removeOwner(*this);
    outcome.dispatch();
    close();
}

}  // namespace client::ui::dialogs::apple
