/*
 * Registers the one model of the special offer, loads it with the player, and opens its dialog.
 * The start-up path and the direct one share openNonPayerSpecial(), so the same conditions hold
 * for both.
 */
#include "main/Core.h"
#include "main/common/purchasing/managers/loadCoinOffer.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/nonpayerspecial/NPSDialog.h"
#include "main/nonpayerspecial/NPSDialogs.h"
#include "main/nonpayerspecial/NPSModel.h"

namespace client {

void wireNonPayerSpecial(Wiring& w) {
    w.single<NPSModel>();
}

void loadNonPayerSpecial(const app::PlayerLoad& load) {
    loadCoinOffer<NPSModel>(load);
}

}  // namespace client

namespace client::Dialog {

Opened<NPSDialog> openNonPayerSpecial() {
    auto& model = Core::injector->getInstance<NPSModel>();
    const data::PlayerData& player = *Core::userManager->currentPlayer();
    const CoinPricePoint price = model.getNPSPricePoint();
    // Nothing opens after a purchase, without a price point, or when the player's own data holds
    // no coins for him.
    if (model.wasBought || !price || !(player.npsoc > 0)) return {};
    Log::debug(typeid(NPSDialog), "nps price point sku", price->sku);
    const auto dialog =
        open<NPSDialog>(Turn::LAST, NPSDialog::Offer{base::number::toInt64(player.npsoc), player.npsop, price});
    // The dialog is captured as a plain pointer, since a shared one held by its own signal would
    // keep it alive. With |= a later window closed without buying cannot undo an earlier purchase.
    dialog->signalPostClose.add(dialog.get(),
                                [&model, offer = dialog.get()] { model.wasBought |= offer->wasBought(); });
    return dialog;
}

Opened<DisplayDialog> createSpecialOfferStartupDialog() {
    return openNonPayerSpecial();
}

}  // namespace client::Dialog
