#pragma once
#include "main/Core.h"
#include "main/ads/ShowAdEvent.h"
#include "main/offers/FreeCoinsModel.h"
#include "main/offers/OfferManager.h"
#include "main/offers/WatchVideoForCoinsFreeCoinsCollectDialog.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"

namespace client::offers {

// Has him share coins with friends, and offers a video for more, or makes room for an advert. A pause that he has from
// videos doesn't count here.
class FreeCoinsCollectedCommand : public Command {
public:
    FreeCoinsCollectedCommand(FreeCoinsModel& model, const providers::AdvertisingSDKModel& settings,
                              const OfferManager& offers, EventDispatcher& eventBus)
        : _model(model), _settings(settings), _offers(offers), _eventBus(eventBus) {}

    void execute() override {
        _model.incrementCollectCount();
        if (Dialog::canShare()) Dialog::openShareCoinsDialog();
        if (_settings.valid && _settings.enableFreeCoinsCollectVideos && _offers.hasAdvertisingSDKVideoOffers() &&
            !_offers.hasReachedCapOfDay()) {
            Dialog::open<WatchVideoForCoinsFreeCoinsCollectDialog>(Dialog::Turn::LAST);
        } else {
            _eventBus.dispatchEvent(ads::ShowAdEvent("collect_bonus"));
        }
    }

private:
    FreeCoinsModel& _model;
    const providers::AdvertisingSDKModel& _settings;
    const OfferManager& _offers;
    EventDispatcher& _eventBus;
};

}  // namespace client::offers
