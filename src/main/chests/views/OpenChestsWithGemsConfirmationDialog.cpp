/*
 * Builds the dialog's content as one column: a picture chosen by the slot's type, the balance, the
 * reason, the price and two buttons. The buttons only dispatch the dialog's signals, so the
 * decision is acted on by whoever listens.
 */
#include "main/chests/views/OpenChestsWithGemsConfirmationDialog.h"

#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"

namespace client::chests::views {

void OpenChestsWithGemsConfirmationDialog::initialise() {
    enableDefaultClose();
    const bool isUnlocking = _slot.state == ChestSlotStateTypesEnum::OPEN_NOW;
    // Read once, while the dialog is built, so the line with the balance keeps this number for as
    // long as the dialog is open.
    const double gems = Core::userData->getPlayerData().getGems()->get();
    const auto box = themeHelper().picture("chests." + _slot.type);
    const auto buttons = row(20, {cancelButton(local("Cancel"), [this] { signalCancelClicked.dispatch(); }),
                                  button(local("Open"), [this] { signalOpenConfirmClicked.dispatch(); },
                                         {.mode = DefaultButtonModes::PURCHASE})});
    initialiseChrome(column(
        8, {box, text(Core::localString->loadNumber("You have {number} chips", gems), 14),
            text(local(isUnlocking ? "The unlock is still in progress." : "Another unlock is still in progress."), 16,
                 ACCENT),
            text(Core::localString->loadNumber("Open now for {number} chips ?", _slot.openNowPrice), 20), space(4),
            buttons}));
}

}  // namespace client::chests::views
