/*
 * Tells the player that he has collected coins and, where sharing is possible, lets him send some
 * to friends. Share leads on to the friend picker and closes this dialog.
 */
#include "main/ui/dialogs/invite/ShareCoinsDialog.h"

#include "main/fb/RequestType.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"

namespace client::ui::dialogs::invite {

void ShareCoinsDialog::initialise() {
    enableDefaultClose();
    hideModal();
    const auto collected = row(16, {themeHelper().picture("shop.Coin"), text(local("You've collected coins."), 22)});
    // Where canShare says no, the picker would not open, so there is only an OK button.
    if (!Dialog::canShare()) {
        return initTitleDialog(column(18, {collected, mainButton(local("OK"), closing())}), "FREE COINS!",
                               {.hasCloseButton = true});
    }
    const auto share = button(local("Share"), [this] { shareH(); }, {.mode = DefaultButtonModes::SOCIAL});
    initTitleDialog(column(18, {collected, row(24, {share, button(local("Skip"), closing())}),
                                text(local("Share extra bonus coins with your friends!"), 18, ACCENT)}),
                    "FREE COINS!", {.hasCloseButton = true});
}

// The dialog closes whether or not a picker has opened, as the result is not looked at.
void ShareCoinsDialog::shareH() {
    Dialog::openInviteAppFriends(RequestType::BONUS_BONANZA_COINS);
    close();
}

}  // namespace client::ui::dialogs::invite
