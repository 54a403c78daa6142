#pragma once
#include "main/analytics/AnalyticsManager.h"
#include "main/offers/AdvertisingSDKVideoProvider.h"
#include "main/offers/OfferManager.h"
#include "main/providers/ProviderItem.h"

namespace client::providers {

// The registry of outside partners. It lives as long as the program.
class ProviderManager : public Object {
public:
    ProviderManager(const AdvertisingSDKModel& settings, AdvertisingSdkService& service,
                    std::shared_ptr<offers::AdvertisingSDKVideoProvider> videos, offers::OfferManager& offers,
                    ads::AdsModel& adverts, AnalyticsManager& analytics, EventDispatcher& eventBus);

    void applyBootvars(const Value& vars);  // at every log-in; the first one decides who takes part

    void addProvider(const std::shared_ptr<ProviderItem>& provider);
    ProviderItem& getProvider(std::string_view name) const;  // one without parts, if nobody is called that
    std::vector<std::string> getOfferNameList() const;       // of those who have an offer

    void checkPayments();  // fetches what the server has granted, if one of them expects something

    void appActivate();
    void appDeactivate();

private:
    void initialisePostBootVars();

    const AdvertisingSDKModel& _settings;
    AdvertisingSdkService& _service;
    const std::shared_ptr<offers::AdvertisingSDKVideoProvider> _videos;
    offers::OfferManager& _offers;
    ads::AdsModel& _adverts;
    AnalyticsManager& _analytics;
    EventDispatcher& _eventBus;
    std::vector<std::shared_ptr<ProviderItem>> _itemList{create<ProviderItem>()};
    bool _postBootVarsInitialised = false;
};

}  // namespace client::providers
