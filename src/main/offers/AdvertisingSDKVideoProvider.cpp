/*
 * Passes the offer's availability on as one of two signals, and notes the advert time when a video
 * is asked for.
 */
#include "main/offers/AdvertisingSDKVideoProvider.h"

namespace client::offers {

AdvertisingSDKVideoProvider::AdvertisingSDKVideoProvider(std::shared_ptr<AdvertisingSDKVideoOffer> offer,
                                                         ads::AdsModel& adverts)
    : ProviderItem(SERVER_NAME), _offer(std::move(offer)), _adverts(adverts) {
    // hasOffers() is read when the signal fires, so the offer must change its state before it
    // dispatches.
    _offer->signalAvailability.add(
        this, [this] { (hasOffers() ? signalGotOffers : signalSDKVideosAreUnAvailable).dispatch(); });
}

void AdvertisingSDKVideoProvider::showVideo(std::string_view source) {
    _adverts.trackAdShowTime();
    _offer->showOffers(source);
}

}  // namespace client::offers
