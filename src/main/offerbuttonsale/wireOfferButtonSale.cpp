#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/offerbuttonsale/OfferButtonSaleButtonUIMediator.h"

namespace client {

void wireOfferButtonSale(Wiring& w) {
    using namespace offerbuttonsale;
    w.single<OfferButtonSaleModel>();
    w.mediate<OfferButtonSaleButtonUI, OfferButtonSaleButtonUIMediator>();
}

void loadOfferButtonSale(const app::PlayerLoad& load) {
    auto& model = Core::injector->getInstance<OfferButtonSaleModel>();
    model.reset(load.vars);
    Core::injector->getInstance<CoinPurchaseManager>().registerCoinPricePointProvider(model);
}

}  // namespace client
