/*
 * Turns the signals of the advertising service into one promise for each show, and has the next
 * advert loaded ahead. An error or a dismissal first schedules another preload and then settles
 * the show that was pending. The program's sound is off from showAd until that moment.
 */
#include "main/ads/AdvertisingSDKAdProvider.h"

#include "main/audio/AudioEvent.h"

namespace client::ads {

using audio::AudioEvent;

AdvertisingSDKAdProvider::AdvertisingSDKAdProvider(providers::AdvertisingSdkService& service,
                                                   const providers::AdvertisingSDKModel& settings,
                                                   const UserManager& users, EventDispatcher& eventBus)
    : _service(service), _settings(settings), _users(users), _eventBus(eventBus) {
    _service.interstitialAdAvailable.add(this, [this] { _isLoaded = true; });
    _service.interstitialAdError.add(this, &AdvertisingSDKAdProvider::errorH);
    _service.interstitialAdDismissed.add(this, &AdvertisingSDKAdProvider::dismissedH);
}

void AdvertisingSDKAdProvider::init() {
    // Nothing is loaded for a paying player, nor without valid settings.
    if (!_settings.valid || _users.currentPlayer()->isPayingUser()) return;
    _service.init();
    _delays = {};
    preloadLater();
}

void AdvertisingSDKAdProvider::preloadLater() {
    Log::debug(this, "startStateTimer delay =", _delays.getDelayTime().count());
    _preload.once(_delays.getDelayTime(), [this] { _service.preloadAds(); });
}

Promise<std::string> AdvertisingSDKAdProvider::showAd() {
    // Stays false until the service reports another advert as available.
    _isLoaded = false;
    _show.emplace();
    _eventBus.dispatchEvent(AudioEvent(AudioEvent::DISABLE_AUDIO));
    _service.showAd();
    return _show->promise();
}

// None was loaded, or the one that there was is not shown.
void AdvertisingSDKAdProvider::errorH(const std::string& reason) {
    Log::debug(this, "onAdShowError =", reason);
    preloadLater();
    // An error may also come from a preload, when no show is pending. Then endShow returns
    // nothing, and the new preload is all that follows.
    if (const auto show = endShow()) show->reject(reason);
}

void AdvertisingSDKAdProvider::dismissedH(const std::string& result) {
    _delays.resetToAwaitingFill();
    preloadLater();
    if (const auto show = endShow()) show->resolve(result);
}

std::optional<Deferred<std::string>> AdvertisingSDKAdProvider::endShow() {
    // Only a pending show has turned the sound off, so a failed preload must not turn it on.
    if (_show) _eventBus.dispatchEvent(AudioEvent(AudioEvent::ENABLE_AUDIO));
    // Emptied before the caller settles the promise, so that a show begun by a listener is not
    // wiped out.
    return std::exchange(_show, std::nullopt);
}

}  // namespace client::ads
