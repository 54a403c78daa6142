/*
 * Registers the advert objects, one of each, and ties the advert commands to the events that start
 * them. From here on the rest of the game reaches adverts by sending events, such as ShowAdEvent,
 * and not by calling the providers.
 */
#include "main/ads/AdsCommands.h"
#include "main/ads/CrossPromoManager.h"
#include "main/app/events/AppEvent.h"
#include "main/app/events/PreloadInitEvent.h"

namespace client {

void wireAds(Wiring& w) {
    using namespace ads;
    w.single<AdsModel>();
    w.single<AdsService>();
    w.single<CrossPromoAdProvider>();
    w.single<AdvertisingSDKAdProvider>();
    w.single<StandardAdProviderChooser>();
    w.single<CrossPromoManager>();
    w.on<LoadAdSettingsCommand>(app::events::PreloadInitEvent::POST);
    w.on<AdsPurchaseCompleteCommand>(common::purchasing::events::PurchaseEvent::COMPLETE);
    // The same command as at preload, so a purchase brings the settings in afresh.
    w.on<LoadAdSettingsCommand>(common::purchasing::events::PurchaseEvent::COMPLETE);
    w.on<AdSoftResetCommand>(app::events::AppEvent::SOFT_RESET);
    w.on<ShowAdCommand>(ShowAdEvent::SHOW);
}

}  // namespace client
