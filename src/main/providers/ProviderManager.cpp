/*
 * Keeps the list of providers and hands their offers, adverts and analytics to the managers that
 * use them. The first boot variables settle whether the provider of videos joins; later ones are
 * only passed on. Offers that want their payments checked signal it, and checkPayments() answers
 * for all of them at once.
 */
#include "main/providers/ProviderManager.h"

#include "main/common/offerack/OfferAcknowledgementEvent.h"

namespace client::providers {

using common::offerack::OfferAcknowledgementEvent;

ProviderManager::ProviderManager(const AdvertisingSDKModel& settings, AdvertisingSdkService& service,
                                 std::shared_ptr<offers::AdvertisingSDKVideoProvider> videos,
                                 offers::OfferManager& offers, ads::AdsModel& adverts, AnalyticsManager& analytics,
                                 EventDispatcher& eventBus)
    : _settings(settings),
      _service(service),
      _videos(std::move(videos)),
      _offers(offers),
      _adverts(adverts),
      _analytics(analytics),
      _eventBus(eventBus) {}

void ProviderManager::applyBootvars(const Value& vars) {
    constexpr auto FIRST_VIDEO = 15s;  // in which the start needs the network itself
    // Comes before the loop, so that a provider that joins now gets these variables too.
    initialisePostBootVars();
    for (const auto& provider : _itemList) provider->applyBootvars(vars);
    // If the provider of videos has not joined, getProvider() returns another object, the
    // addresses differ and no delay is set.
    if (&getProvider(_videos->getType()) == _videos.get()) _videos->delaySDKVideoPoll(FIRST_VIDEO);
}

void ProviderManager::initialisePostBootVars() {
    // The exchange stands first, so the flag is set even when the settings are not valid, and
    // later calls end here. The settings must therefore have been parsed before the first call.
    if (std::exchange(_postBootVarsInitialised, true) || !_settings.valid) return;
    _service.init();
    addProvider(_videos);
}

void ProviderManager::addProvider(const std::shared_ptr<ProviderItem>& provider) {
    _itemList.push_back(provider);
    if (const auto offer = provider->getOffer()) {
        _offers.addItem(offer);
        offer->signalCheckPayment.add(this, &ProviderManager::checkPayments);
    }
    if (const auto ad = provider->getAd()) _adverts.addItem(ad);
    if (const auto analytics = provider->getAnalytics()) _analytics.addItem(analytics);
}

ProviderItem& ProviderManager::getProvider(std::string_view name) const {
    const auto found = std::ranges::find(_itemList, name, &ProviderItem::getType);
    // front() is there at any time: the list starts with a ProviderItem without a name, and
    // nothing is ever taken out. New providers must go behind it, or it would no longer be the
    // fallback.
    return found == _itemList.end() ? *_itemList.front() : **found;
}

std::vector<std::string> ProviderManager::getOfferNameList() const {
    std::vector<std::string> names;
    for (const auto& provider : _itemList) {
        if (provider->getOffer()) names.push_back(provider->getType());
    }
    return names;
}

void ProviderManager::checkPayments() {
    if (!_offers.checkPayments()) return;
    _eventBus.dispatchEvent(OfferAcknowledgementEvent(OfferAcknowledgementEvent::LOAD_OFFERS_IN_SESSION));
}

void ProviderManager::appActivate() {
    for (const auto& provider : _itemList) provider->appActivate();
}

void ProviderManager::appDeactivate() {
    for (const auto& provider : _itemList) provider->appDeactivate();
}

}  // namespace client::providers
