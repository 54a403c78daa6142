/*
 * Registers RemoveAdsModel as a single instance and hands each player load to loadCoinOffer() for
 * it.
 */
#include "main/common/purchasing/managers/loadCoinOffer.h"
#include "main/removeads/RemoveAdsModel.h"

namespace client {

void wireRemoveAds(Wiring& w) {
    w.single<RemoveAdsModel>();
}

void loadRemoveAds(const app::PlayerLoad& load) {
    loadCoinOffer<RemoveAdsModel>(load);
}

}  // namespace client
