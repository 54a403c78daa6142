/*
 * Opens the lobby info dialog over the one on the screen.
 */
#include "main/Dialog.h"
#include "main/paytable/views/LobbyInfoDialog.h"

namespace client {

Dialog::Opened<paytable::views::LobbyInfoDialog> Dialog::openLobbyInfoDialog() {
    return open<paytable::views::LobbyInfoDialog>(Turn::PRIORITY);
}

}  // namespace client
