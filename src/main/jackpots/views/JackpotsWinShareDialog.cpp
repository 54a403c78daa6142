/*
 * Lays out two dialogs about the end of a jackpot. The one for the winner has two forms: with
 * Share and Skip where sharing is possible, or else with a single OK. Share opens the invitation
 * dialog, and the end of that dialog closes this one. The other dialog is a plain message with one
 * button.
 */
#include "main/jackpots/views/JackpotsWinShareDialog.h"

#include "main/Core.h"
#include "main/fb/RequestType.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"
#include "main/ui/panels/lobby/machineselector/tiles/TileArt.h"

namespace client::jackpots::views {

using ui::panels::lobby::machineselector::tiles::TileArt;
using zel::layout::core::with;

void JackpotsWinShareDialog::initialise() {
    const std::string amount = Core::localString->calculateCurrency(static_cast<double>(_coins));
    const std::string tile = TileArt::textureIdOf(_machineId);
    // The texture is looked up beforehand because a machine may have none; the column then gets a
    // null in place of the tile.
    const bool hasTile = themeHelper().globalGuiTextureGroup().getTextureId(tile, false) != nullptr;
    const bool canShare = Dialog::canShare();
    const auto content = column(
        canShare ? -2 : 4, {hasTile ? create<TileArt>(themeHelper(), tile) : nullptr,
                            heading(local("YOU HAVE WON THE")), themeHelper().picture("jackpots.JackpotText"),
                            themeHelper().text(_textureGroup, amount, "TextIDs_JACKPOT_SHARE_AMOUNT_TEXT")->getUI(),
                            canShare ? createSharing() : button(local("OK"), closing())->getUI()});
    initialisePopup(with(create<UIBox>(), {themeHelper().picture("jackpots.JackpotDialogBg"), content}));
}

std::shared_ptr<UIObject> JackpotsWinShareDialog::createSharing() {
    const auto share = button(local("Share"), [this] { shareH(); }, {.mode = DefaultButtonModes::SOCIAL});
    return column(4, {text(local("SHARE YOUR AWESOME\nJACKPOT WITH YOUR FRIENDS"), 12),
                      row(24, {share, button(local("Skip"), closing())})});
}

void JackpotsWinShareDialog::shareH() {
    const auto sharing = Dialog::openInviteAppFriends(RequestType::JACKPOT_WIN_COINS);
    // If no invitation dialog comes back, this one stays open and the player can still skip.
    // Otherwise it waits for the other to be destroyed, whatever the player did there, so giving
    // up the invitation closes this one as well.
    if (sharing) sharing->signalDestroyed.add(this, [this] { close(); });
}

void JackpotDeactivatedDialog::initialise() {
    const auto message =
        themeHelper().text(_textureGroup, local("The last jackpot has been won.\nKeep an eye out for more\njackpots!"),
                           {.id = TextStyleIDs::JackpotDeactivatedDialog_MAIN_TEXT});
    const auto content = column(24, {message->getUI(), button(local("OK"), closing())});
    initialisePopup(with(create<UIBox>(), {themeHelper().picture("jackpots.DeactivateBg"), content}));
}

}  // namespace client::jackpots::views
