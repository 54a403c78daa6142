#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/offers/FreeCoinsCollectedCommand.h"
#include "main/offers/FreeCoinsCollectedEvent.h"
#include "main/offers/OfferManager.h"

namespace client {

void wireVideos(Wiring& w) {
    using namespace offers;
    using namespace providers;
    w.single<AdvertisingSDKModel>();
    w.single<AdvertisingSdkService>();
    w.single<AdvertisingSDKPayoutComponent>();
    w.single<AdvertisingSDKVideoOffer>();
    w.on<AdvertisingSDKProcessBootvarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<FreeCoinsCollectedCommand>(FreeCoinsCollectedEvent::COLLECTED);
}

void loadVideos(const app::PlayerLoad& load) {
    Injector& injector = *Core::injector;
    auto& video = injector.getInstance<offers::AdvertisingSDKVideoOffer>();
    load.forLogin.hold(Core::offerManager, create<offers::OfferManager>(video, *Core::timeManager, load.vars));
    injector.getInstance<providers::AdvertisingSdkService>().init();
    if (injector.getInstance<providers::AdvertisingSDKModel>().valid()) video.delaySDKVideoPoll();
    injector.getInstance<offers::AdvertisingSDKPayoutComponent>().init();
}

}  // namespace client
