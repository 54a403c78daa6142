/*
 * Offers the adverts of an outside kit through the same interface as the maker's own, so a chooser
 * can treat both alike. Readiness is the flag _isLoaded, which canShow() only reads. The result of
 * a running advert travels through the deferred in _show, which is empty while none is on the
 * screen.
 */
#pragma once
#include "main/ads/IAdProvider.h"
#include "main/data/UserManager.h"
#include "main/providers/AdvertisingSdkService.h"
#include "main/providers/StateDelayController.h"

namespace client::ads {

// The adverts of the kit, for players who have never paid.
class AdvertisingSDKAdProvider : public IAdProvider {
public:
    AdvertisingSDKAdProvider(providers::AdvertisingSdkService& service, const providers::AdvertisingSDKModel& settings,
                             const UserManager& users, EventDispatcher& eventBus);

    const char* name() const override { return "Fyber"; }
    void init() override;
    // Stops the timer and nothing else: _isLoaded and _show keep their values over a reset.
    void reset() override { _preload.stop(); }
    bool canShow() const override { return _isLoaded; }
    Promise<std::string> showAd() override;

private:
    void preloadLater();
    void errorH(const std::string& reason);
    void dismissedH(const std::string& result);
    std::optional<Deferred<std::string>> endShow();

    providers::AdvertisingSdkService& _service;
    const providers::AdvertisingSDKModel& _settings;
    const UserManager& _users;
    EventDispatcher& _eventBus;
    providers::StateDelayController _delays;
    platform::Timer _preload;
    bool _isLoaded = false;
    std::optional<Deferred<std::string>> _show;  // of the advert that is on the screen
};

}  // namespace client::ads
