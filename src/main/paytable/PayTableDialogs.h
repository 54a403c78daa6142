/*
 * Declares the openers of the paytable dialogs, with forward declarations in place of the dialogs'
 * own headers.
 */
#pragma once
#include "main/Dialog.h"

namespace client::paytable::views {
class LobbyInfoDialog;
}
namespace client::ui::dialogs {
class GameDialog;
}

namespace client::Dialog {

Opened<ui::dialogs::GameDialog> openPayTableDialog(Opened<ui::dialogs::GameDialog> dialog);
Opened<paytable::views::LobbyInfoDialog> openLobbyInfoDialog();
void openPays();  // of the open machine

}  // namespace client::Dialog
