#pragma once
#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/common/purchasing/managers/CoinPurchaseManager.h"

namespace client::common::purchasing::managers {

// For an offer that sells coins of its own: starts it with what the log-in has brought, and makes its coins known.
template <std::derived_from<ICoinPricePointProvider> Offer>
void loadCoinOffer(const app::PlayerLoad& load) {
    auto& offer = Core::injector->getInstance<Offer>();
    offer.reset(load.vars);
    Core::injector->getInstance<CoinPurchaseManager>().registerCoinPricePointProvider(offer);
}

}  // namespace client::common::purchasing::managers

using client::common::purchasing::managers::loadCoinOffer;
