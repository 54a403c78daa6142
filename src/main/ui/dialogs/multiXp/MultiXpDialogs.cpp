/*
 * Opens the dialogs of double experience, and decides for some of them whether there is cause to.
 * The show functions look at the player's data, the spin's reply or the store's packs, and then
 * call the matching open function. Those put the dialog in at Turn::LAST. The player's data counts
 * in seconds, the dialogs in minutes, and the offer in hours.
 */
#include "main/ui/dialogs/multiXp/MultiXpDialogs.h"

#include "main/Core.h"
#include "main/common/purchasing/PurchaseDialogs.h"
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/multiXp/MultiXpBuyDialog.h"
#include "main/ui/dialogs/multiXp/MultiXpOfferDialog.h"
#include "main/ui/dialogs/multiXp/MultiXpSuccessDialog.h"
#include "main/ui/dialogs/multiXp/MultiXpWinDialog.h"
#include "main/ui/dialogs/multiXp/PendingDXPDialog.h"

namespace client::Dialog {

using namespace ui::dialogs::multiXp;

void openMultiXpBuyDialog() {
    const auto pack = Core::multiXpManager ? Core::multiXpManager->getFirstPack() : nullptr;  // none during a restart
    // Without this check a second call would add another buy dialog while one is open or waiting.
    if (!pack || Core::dialogEngine->containsDialog<MultiXpBuyDialog>()) return;
    // Reported only once it is certain that the dialog will be opened.
    reportPurchaseDialog();
    open<MultiXpBuyDialog>(Turn::LAST, pack);
}

void openMultiXpOfferDialog(const std::string& hrs) {
    open<MultiXpOfferDialog>(Turn::LAST, hrs);
}

void openMultiXpSuccessDialog(int minutes) {
    open<MultiXpSuccessDialog>(Turn::LAST, minutes);
}

Opened<DisplayDialog> openMultiXpWinDialog(double minutes) {
    const auto shown = Core::dialogEngine->getDialogByType<MultiXpWinDialog>();
    // A dialog that is already there is returned as it is; the new minutes aren't used then.
    return shown ? shown : open<MultiXpWinDialog>(Turn::LAST, minutes);
}

void showWonDoubleXp(const Value& spinReply) {
    const double seconds = Core::userData->getPlayerData().getPendingDXPSeconds();
    // The reply only tells whether something was won. The time shown is all that is pending in the
    // player's data: 5400 seconds give 90 minutes.
    if (spinReply["dxpWon"].whole() > 0) openMultiXpWinDialog(seconds / 60);
}

void openPendingDXPDialog(double minutes) {
    open<PendingDXPDialog>(Turn::LAST, minutes);
}

void showPendingDoubleXp() {
    const double seconds = Core::userData->getPlayerData().getPendingDXPSeconds();
    // Nothing pending, no dialog; 1800 seconds give 30 minutes.
    if (seconds > 0) openPendingDXPDialog(seconds / 60);
}

// While an event runs in which every pack of coins brings the same time.
void showDoubleXpOffer() {
    if (Core::userData->getPlayerData().isFirstTimeUser() || !Core::bootVars.has("dxpPurchaseEvent")) return;
    const CoinPricePoints packs = Core::coinPurchaseManager->getStorePricePoints();
    // The first pack sets the time that the others must match. An empty store gives 0, which the
    // check below needs, as all_of() is true for an empty list.
    const int minutes = packs.empty() ? 0 : packs.front()->xpMins;
    const bool isForAll = std::ranges::all_of(packs, [&](const auto& pack) { return pack->xpMins == minutes; });
    // The dialog takes hours as text: 120 minutes become "2".
    if (minutes > 0 && isForAll) openMultiXpOfferDialog(std::to_string(minutes / 60));
}

}  // namespace client::Dialog
