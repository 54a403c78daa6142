/*
 * Sets up the rewarded video offers in two stages. wireVideos() registers their singletons and
 * ties bootvars processing and collected coins to commands; loadVideos() then takes the shared
 * OfferManager and feeds it from the player's bootvars. Provider, offer and payouts are prepared
 * in that order, and payments are checked at the end.
 */
#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/offers/FreeCoinsCollectedCommand.h"
#include "main/offers/FreeCoinsCollectedEvent.h"
#include "main/providers/ProviderManager.h"

namespace client {

void wireVideos(Wiring& w) {
    using namespace offers;
    using namespace providers;
    w.single<AdvertisingSDKModel>();
    w.single<AdvertisingSdkService>();
    w.single<AdvertisingSDKPayoutComponent>();
    w.single<AdvertisingSDKVideoOffer>();
    w.single<AdvertisingSDKVideoProvider>();
    w.single<OfferManager>();
    w.single<ProviderManager>();
    w.single<FreeCoinsModel>();
    w.on<AdvertisingSDKProcessBootvarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<FreeCoinsCollectedCommand>(FreeCoinsCollectedEvent::COLLECTED);
}

void loadVideos(const app::PlayerLoad& load) {
    Injector& injector = *Core::injector;
    auto& offers = load.forLogin.hold(Core::offerManager, injector.shareInstance<offers::OfferManager>());
    offers.init(load.vars);
    Core::providerManager->applyBootvars(load.vars);
    // The provider manager has taken in the bootvars one line earlier, and only then is the
    // provider looked up by the name under "offerProvider".
    offers.setOffer(Core::providerManager->getProvider(load.vars["offerProvider"].text()).getOffer());
    auto& payouts = injector.getInstance<offers::AdvertisingSDKPayoutComponent>();
    payouts.init();
    // The count comes from payouts, so its init() runs first.
    offers.recordEarlierVideos(payouts.countUnpaidVideos(load.vars["rewardedVideoSettings"]["paid"]));
    Core::providerManager->checkPayments();
}

}  // namespace client
