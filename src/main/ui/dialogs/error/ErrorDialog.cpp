/*
 * Lays out an error from its properties, leaving out what they leave empty. If the program is out
 * of date, a hint and an Update button are added, both on the same flag.
 */
#include "main/ui/dialogs/error/ErrorDialog.h"

#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "vq/sfx/Sounds.h"

namespace client::ui::dialogs::error {

ErrorDialog::ErrorDialog(ErrorDialogProperties properties) : _properties(std::move(properties)) {
    // Reads the member, since the parameter has been moved from. The message is logged even if the
    // dialog is never shown.
    Log::debug(this, _properties.message);
}

void ErrorDialog::initialise() {
    const ErrorDialogProperties& error = _properties;
    // A null entry stands for a line that is left out, here and in the row of buttons.
    const auto title = error.title.empty() ? nullptr : heading(error.title);
    const auto message = error.message.empty() ? nullptr : text(error.message, 18, CREAM, error.multiline ? 520 : 0);
    const auto hint = Core::hasLatestVersion ? nullptr : createUpdateHint();
    // Without the usual close button, the continue button is the one that closes the dialog.
    initialiseChrome(column(10, {title, message, hint, space(0), createButtons()}),
                     {.hasCloseButton = false, .emblem = "Error"});
    Core::sfxEngine->playQuickSfx(vq::sfx::LobbyMachineLockedS);
}

std::shared_ptr<UIText> ErrorDialog::createUpdateHint() const {
    const std::string hint = Core::localString->loadString(
        "There is an update for {ApplicationName} available. Press Update to get the latest features and fixes!",
        local("ApplicationName"), "{ApplicationName}");
    return text(hint, 16, 0xECCC3A);
}

std::shared_ptr<UIHBox> ErrorDialog::createButtons() {
    const ErrorDialogProperties& error = _properties;
    return row(20, {
                       error.hasReportButton ? button(error.reportButtonLabel, Dialog::openErrorReport) : nullptr,
                       Core::hasLatestVersion ? nullptr : button(local("Update"), Core::forceUpdate),
                       error.continueButtonLabel.empty() ? nullptr : mainButton(error.continueButtonLabel, closing()),
                   });
}

}  // namespace client::ui::dialogs::error
