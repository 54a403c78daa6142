/*
 * Fills in the translated title and button labels, so Core::localString must be loaded before one
 * is made. The message and the code are taken over as given.
 */
#include "main/ui/dialogs/error/ErrorDialogProperties.h"

#include "main/Core.h"
#include "zel/locale/XMLLocalString.h"

namespace client::ui::dialogs::error {

ErrorDialogProperties::ErrorDialogProperties(std::string message, std::string errorCode)
    : title(Core::localString->load("Error")),
      message(std::move(message)),
      reportButtonLabel(Core::localString->load("Report Problem")),
      continueButtonLabel(Core::localString->load("Continue")),
      errorCode(std::move(errorCode)) {}

}  // namespace client::ui::dialogs::error
