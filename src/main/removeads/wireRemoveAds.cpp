#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/removeads/RemoveAdsModel.h"

namespace client {

void wireRemoveAds(Wiring& w) {
    w.single<RemoveAdsModel>();
}

void loadRemoveAds(const app::PlayerLoad& load) {
    auto& model = Core::injector->getInstance<RemoveAdsModel>();
    model.reset(load.vars);
    Core::injector->getInstance<CoinPurchaseManager>().registerCoinPricePointProvider(model);
}

}  // namespace client
