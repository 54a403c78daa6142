#pragma once
#include "main/Core.h"
#include "main/ads/ShowAdEvent.h"
#include "main/offers/OfferManager.h"
#include "main/offers/WatchVideoForCoinsFreeCoinsCollectDialog.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"

namespace client::offers {

// Has him share coins with friends, and offers a video for more, or makes room for an advert.
class FreeCoinsCollectedCommand : public Command {
public:
    FreeCoinsCollectedCommand(const providers::AdvertisingSDKModel& settings, EventDispatcher& eventBus)
        : _settings(settings), _eventBus(eventBus) {}

    void execute() override {
        if (Dialog::canShare()) Dialog::openShareCoinsDialog();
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
