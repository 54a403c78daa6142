/*
 * Runs the out-of-coins offers as a chain of steps. Each step opens something and hands the result
 * to follow() with a pointer to the next step, which runs at once for a null offer, otherwise from
 * the offer's post-close signal.
 */
#include "main/outofcoins/OOCFlowController.h"

#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/nonpayerspecial/NPSDialog.h"
#include "main/nonpayerspecial/NPSDialogs.h"
#include "main/playersegmentationoffers/OfferDialogs.h"
#include "main/recoupyourlosses/RYLDialog.h"
#include "main/recoupyourlosses/RYLDialogs.h"
#include "main/shop/ShopDialogs.h"
#include "vq/sfx/Sounds.h"

namespace client {

namespace outofcoins {

template <class Offer>
void OOCFlowController::follow(const std::shared_ptr<Offer>& offer, Step next) {
    if (!offer) return (this->*next)();
    // A raw pointer, since the signal belongs to the offer: a shared_ptr captured here would make
    // the offer keep itself alive.
    offer->signalPostClose.add(this, [this, next, closed = offer.get()] {
        if (!closed->wasBought()) (this->*next)();
    });
}

void OOCFlowController::outOfCoins() {
    Log::debug(this, "Player has gone OOC, starting flow");
    Core::sfxEngine->playQuickSfx(vq::sfx::LobbyMachineLockedS);
    follow(Dialog::openRecoupOffer(), &OOCFlowController::offerSpecial);
}

void OOCFlowController::offerSpecial() {
    follow(Dialog::openNonPayerSpecial(), &OOCFlowController::openShop);
}

void OOCFlowController::openShop() {
    if (!Dialog::openOffer("OOC_OFFER")) Dialog::openShopDialog("out_of_coins");
}

}  // namespace outofcoins

void wireOutOfCoins(Wiring& w) {
    w.single<OOCFlowController>();
}

}  // namespace client
