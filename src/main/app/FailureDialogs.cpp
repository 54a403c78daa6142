/*
 * Looks up the text keys of a failure message in the localized strings and hands the finished
 * properties to Core, which shows the dialogs.
 */
#include "main/app/FailureDialogs.h"

#include "main/Core.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"

namespace client::app {

void FailureDialogs::showRestart(const Message& message) {
    ErrorDialogProperties properties(Core::localString->load(message.text));
    properties.title = Core::localString->load(message.title);
    // Without a key the button keeps the label that the properties start with.
    if (!message.continueLabel.empty()) properties.continueButtonLabel = Core::localString->load(message.continueLabel);
    properties.hasReportButton = message.hasReportButton;
    Core::showRestart(properties);
}

void FailureDialogs::fileMissing() {
    Core::fileMissingError();
}

}  // namespace client::app
