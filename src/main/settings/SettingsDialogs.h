/*
 * Lets callers open these dialogs with forward declarations alone, so they don't have to include
 * the dialogs' full headers.
 */
#pragma once
#include "main/Dialog.h"

namespace client::settings {
class SettingsDeleteAccountPromptDialog;
class SettingsDialog;
}  // namespace client::settings

namespace client::Dialog {

Opened<settings::SettingsDialog> openSettingsDialog(bool isMachineView);
Opened<settings::SettingsDeleteAccountPromptDialog> openSettingsDeleteAccountPromptDialog();

}  // namespace client::Dialog
