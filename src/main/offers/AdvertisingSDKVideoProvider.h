#pragma once
#include "main/ads/AdsModel.h"
#include "main/offers/AdvertisingSDKVideoOffer.h"
#include "main/providers/ProviderItem.h"

namespace client::offers {

// The advertising kit as a partner who has videos. Through it the screens see whether there is one.
class AdvertisingSDKVideoProvider : public providers::ProviderItem {
public:
    static constexpr const char* SERVER_NAME = "fyberVideo";
    static constexpr int POINTS_TYPE_ID = 164;  // of the rewards that the server grants for them

    AdvertisingSDKVideoProvider(std::shared_ptr<AdvertisingSDKVideoOffer> offer, ads::AdsModel& adverts);

    void delaySDKVideoPoll(Seconds delay) { _offer->startPolling(delay); }  // until the first one is asked for
    bool hasOffers() const { return _offer->isLoaded(); }
    std::shared_ptr<OfferItem> getOffer() override { return _offer; }
    void showVideo(std::string_view source);  // in the place of an advert: the next one keeps its distance

    Signal<> signalGotOffers;
    Signal<> signalSDKVideosAreUnAvailable;

private:
    const std::shared_ptr<AdvertisingSDKVideoOffer> _offer;
    ads::AdsModel& _adverts;
};

}  // namespace client::offers
