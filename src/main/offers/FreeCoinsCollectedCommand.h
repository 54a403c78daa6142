#pragma once
#include "main/Core.h"
#include "main/ads/ShowAdEvent.h"
#include "main/offers/OfferManager.h"
#include "main/offers/WatchVideoForCoinsFreeCoinsCollectDialog.h"

namespace client::offers {

// Offers a video for more coins, or makes room for an advert.
class FreeCoinsCollectedCommand : public Command {
public:
    FreeCoinsCollectedCommand(const providers::AdvertisingSDKModel& settings, EventDispatcher& eventBus)
        : _settings(settings), _eventBus(eventBus) {}

    void execute() override {
        if (_settings.enableFreeCoinsCollectVideos && Core::offerManager->canWatchVideos()) {
            Dialog::open<WatchVideoForCoinsFreeCoinsCollectDialog>(Dialog::Turn::LAST);
        } else {
            _eventBus.dispatchEvent(ads::ShowAdEvent("collect_bonus"));
        }
    }

private:
    const providers::AdvertisingSDKModel& _settings;
    EventDispatcher& _eventBus;
};

}  // namespace client::offers
