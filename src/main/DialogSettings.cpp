/*
 * Opens the settings dialog at once, telling it whether a machine is in view.
 */
#include "main/Dialog.h"
#include "main/settings/SettingsDialog.h"

namespace client {

Dialog::Opened<settings::SettingsDialog> Dialog::openSettingsDialog(bool isMachineView) {
    return open<settings::SettingsDialog>(Turn::PRIORITY, isMachineView);
}

}  // namespace client
