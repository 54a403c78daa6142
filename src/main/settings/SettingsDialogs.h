#pragma once
#include "main/Dialog.h"

namespace client::settings {
class SettingsDialog;
}

namespace client::Dialog {

Opened<settings::SettingsDialog> openSettingsDialog(bool isMachineView);

}  // namespace client::Dialog
