/*
 * Registers the sale's single model, pairs each button with its mediator, and loads the model
 * along with the player's data.
 */
#include "main/common/purchasing/managers/loadCoinOffer.h"
#include "main/offerbuttonsale/OfferButtonSaleButtonUIMediator.h"

namespace client {

void wireOfferButtonSale(Wiring& w) {
    using namespace offerbuttonsale;
    w.single<OfferButtonSaleModel>();
    w.mediate<OfferButtonSaleButtonUI, OfferButtonSaleButtonUIMediator>();
}

void loadOfferButtonSale(const app::PlayerLoad& load) {
    loadCoinOffer<OfferButtonSaleModel>(load);
}

}  // namespace client
