#include "main/settings/SettingsDialogs.h"

#include "main/settings/SettingsDialog.h"

namespace client::Dialog {

Opened<settings::SettingsDialog> openSettingsDialog(bool isMachineView) {
    return open<settings::SettingsDialog>(Turn::PRIORITY, isMachineView);
}

}  // namespace client::Dialog
