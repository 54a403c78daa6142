/*
 * Opens the settings and the prompt for deleting an account, both with the priority turn, and
 * hands the opened dialog back to the caller.
 */
#include "main/settings/SettingsDialogs.h"

#include "main/settings/SettingsDeleteAccountPromptDialog.h"
#include "main/settings/SettingsDialog.h"

namespace client::Dialog {

Opened<settings::SettingsDialog> openSettingsDialog(bool isMachineView) {
    return open<settings::SettingsDialog>(Turn::PRIORITY, isMachineView);
}

Opened<settings::SettingsDeleteAccountPromptDialog> openSettingsDeleteAccountPromptDialog() {
    return open<settings::SettingsDeleteAccountPromptDialog>(Turn::PRIORITY);
}

}  // namespace client::Dialog
