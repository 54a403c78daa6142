/*
 * Shows one message in a padded column, inside a frame that neither zooms nor has a close button.
 */
#include "main/ui/dialogs/status/StatusDialog.h"

namespace client::ui::dialogs::status {

void StatusDialog::initialise() {
    const auto content = column(0, {text(_message)});
    content->setPadding(20, 10);
    initialiseChrome(content, {.hasCloseButton = false, .zooms = false, .emblem = "Waiting"});
}

}  // namespace client::ui::dialogs::status
