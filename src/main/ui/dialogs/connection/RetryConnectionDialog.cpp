/*
 * Builds a titled message box with a retry button and, on request, a second one that opens the
 * error report.
 */
#include "main/ui/dialogs/connection/RetryConnectionDialog.h"

#include "main/ui/dialogs/SystemDialogs.h"

namespace client::ui::dialogs::connection {

// An empty title or note selects the default text; message and label have none.
RetryConnectionDialog::RetryConnectionDialog(std::string message, std::string buttonLabel, bool enableReportError,
                                             std::string titleString, std::string noteString)
    : _message(std::move(message)),
      _buttonLabel(std::move(buttonLabel)),
      _enableReportError(enableReportError),
      _title(titleString.empty() ? "CONNECTION ERROR" : std::move(titleString)),
      _note(noteString.empty() ? "Don't worry, you won't lose your progress or your coins." : std::move(noteString)) {}

void RetryConnectionDialog::initialise() {
    // Without the report option a null takes the second place in the row handed on below.
    const auto report = _enableReportError ? button(local("Report a Problem"), Dialog::openErrorReport) : nullptr;
    const auto buttons = row(20, {mainButton(_buttonLabel, closing()), report});
    initTitleDialog(column(10, {space(4), text(_message), text(local(_note), 16, ACCENT), space(0), buttons}), _title);
}

}  // namespace client::ui::dialogs::connection
