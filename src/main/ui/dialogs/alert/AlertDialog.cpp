/*
 * Stacks the message above its one button, which reads Continue when the caller gave no text and
 * closes the dialog when pressed.
 */
#include "main/ui/dialogs/alert/AlertDialog.h"

namespace client::ui::dialogs::alert {

void AlertDialog::initialise() {
    enableDefaultClose();
    const auto message = text(_message, 18, CREAM, _multiLine ? 520 : 0);
    const auto proceed = mainButton(_buttonText.empty() ? local("Continue") : _buttonText, closing());
    initialiseChrome(column(15, {message, proceed}), {.hasCloseButton = false, .emblem = "Notice"});
}

}  // namespace client::ui::dialogs::alert
