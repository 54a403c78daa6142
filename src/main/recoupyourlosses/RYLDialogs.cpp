#include "main/recoupyourlosses/RYLDialogs.h"

#include "main/Core.h"
#include "main/common/machines/MachinesModel.h"
#include "main/common/purchasing/PurchaseModel.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/recoupyourlosses/RYLDialog.h"
#include "main/recoupyourlosses/RYLModel.h"

namespace client::Dialog {

Opened<RYLDialog> openRecoupOffer() {
    // Only at the machine that it names: from the lobby too a card leads "to the lobby".
    const std::string machine = Core::injector->getInstance<MachinesModel>().getCurrentMachineName();
    if (machine.empty()) return {};

    auto& model = Core::injector->getInstance<RYLModel>();
    const double loss = Core::userManager->currentPlayer()->rylc;
    const CoinPricePoint price = model.getRYLPricePoint(loss);
    // Who has lost nothing would pay for nothing; and nobody gets it twice in a row.
    const std::string lastBought = Core::injector->getInstance<PurchaseModel>().getLastPurchaseSKU_ID();
    if (!(loss > 0) || model.shownInMachineSession || !price || model.containsSKUID(lastBought)) return {};
    model.shownInMachineSession = true;
    Log::debug(typeid(RYLDialog), "Offered", "loss", loss, "sku", price->sku);
    const auto dialog = open<RYLDialog>(Turn::LAST, RYLDialog::Offer{machine, base::number::toInt64(loss), price});
    dialog->signalPostClose.add(dialog.get(), [&model, offer = dialog.get()] {
        if (offer->wasBought()) model.blockShowAdsOnReturnToLobby = true;
    });
    return dialog;
}

bool openRecoupOfferBefore(std::function<void()> goHome) {
    const auto offer = openRecoupOffer();
    if (!offer) return false;
    offer->signalDestroyed.add(offer.get(), [goHome = std::move(goHome), gone = offer.get()] {  // or had to give way
        if (!gone->wasBought()) goHome();
    });
    return true;
}

}  // namespace client::Dialog
