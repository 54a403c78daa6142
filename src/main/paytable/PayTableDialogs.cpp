/*
 * Puts the paytable dialogs into the dialog queue with PRIORITY turns, whereas openPays() leaves
 * finding the machine's own dialog to PayTableDialog::openAt().
 */
#include "main/paytable/PayTableDialogs.h"

#include "main/paytable/views/LobbyInfoDialog.h"
#include "main/paytable/views/PayTableDialog.h"

namespace client::Dialog {

Opened<GameDialog> openPayTableDialog(Opened<GameDialog> dialog) {
    return queue(Turn::PRIORITY, std::move(dialog));
}

Opened<paytable::views::LobbyInfoDialog> openLobbyInfoDialog() {
    return open<paytable::views::LobbyInfoDialog>(Turn::PRIORITY);
}

void openPays() {
    PayTableDialog::openAt(PayTableDialog::PAGE_PAYS);
}

}  // namespace client::Dialog
