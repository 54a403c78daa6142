#include "main/paytable/PayTableDialogs.h"

#include "main/paytable/views/LobbyInfoDialog.h"

namespace client::Dialog {

Opened<GameDialog> openPayTableDialog(Opened<GameDialog> dialog) {
    return queue(Turn::PRIORITY, std::move(dialog));
}

Opened<paytable::views::LobbyInfoDialog> openLobbyInfoDialog() {
    return open<paytable::views::LobbyInfoDialog>(Turn::PRIORITY);
}

}  // namespace client::Dialog
