/*
 * Builds the dialog that closes a round, with one set of ids for a win and another for none, and
 * offers to skip or share.
 */
#include "machine/component/freespins/dialogs/StyledEndFreeSpinsDialog.h"

#include "main/Core.h"
#include "main/fb/RequestType.h"
#include "main/ui/dialogs/Anchor.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"

namespace machine::component::freespins::dialogs {

void StyledEndFreeSpinsDialog::initialise() {
    closeAfterShowTime();
    FreeSpinsCustomBaseDialog::initialise();

    // The prefix of most ids: a payout of 0 gives "endFreeSpinNoWinTxt", and the style sheet has
    // to know both sets.
    const std::string form = _payout > 0 ? "endFreeSpinWin" : "endFreeSpinNoWin";
    const auto coins = static_cast<double>(_payout);
    addBackground(form + "end.bg", form + "Overlay1");
    addText(form + "Txt", Core::localString->loadCurrency("{number}", coins));
    addText(form + "CoinsTxt", Core::localString->loadNumber("{number} Coins", coins))->setVisible(false);
    if (_payout > 0) addBitmapText("CoinsTxtBMP", "{number} COINS", _payout);
    const auto skip = addButton("ui.btnSkip", "btnClose", closing());
    const auto share =
        Dialog::canShare() ? addButton("ui.btnShare", "btnShare", [this] { shareButtonClickedH(); }) : nullptr;
    present();
    // Follows present(), which applies the style sheet; either button is null if its picture is
    // missing.
    if (skip && share) client::ui::dialogs::standSideBySide(*share, *skip);
}

void StyledEndFreeSpinsDialog::shareButtonClickedH() {
    Dialog::openInviteAppFriends(RequestType::FREE_SPIN_CREDITS);
    close();
}

}  // namespace machine::component::freespins::dialogs
