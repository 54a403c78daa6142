/*
 * Turns the signals of the advertising kit into the service's own, for rewarded videos and for
 * interstitial adverts. The constructor connects them, and init() starts the kit later, when a key
 * is known. How a video ended is pieced together: its start clears _rewardSuccessful, the reward
 * sets it, and the closing reads it to choose between finished and aborted.
 */
#include "main/providers/AdvertisingSdkService.h"

namespace client::providers {

using ads::AdShowResults;

AdvertisingSdkService::AdvertisingSdkService(platform::adverts::AdvertKit& kit, const AdvertisingSDKModel& settings)
    : _kit(kit), _settings(settings) {
    _kit.signalVideoAvailability.add(this, &AdvertisingSdkService::videoAvailabilityH);
    _kit.signalVideoStarted.add(this, [this] {
        // Without this, the reward of one video would still count when the next is closed early.
        _rewardSuccessful = false;
        rewardVideoStarted.dispatch();
    });
    _kit.signalVideoRewarded.add(this, [this] { _rewardSuccessful = true; });
    _kit.signalVideoClosed.add(this, &AdvertisingSdkService::videoClosedH);
    _kit.signalVideoFailed.add(this, [this](const std::string& reason) { rewardVideoError.dispatch(reason); });

    _kit.signalAdvertReady.add(this, [this] { interstitialAdAvailable.dispatch(); });
    _kit.signalAdvertClicked.add(this, [this] { interstitialAdDismissed.dispatch(AdShowResults::CLICKED); });
    _kit.signalAdvertClosed.add(this, [this] { interstitialAdDismissed.dispatch(AdShowResults::CLOSED); });
    // Failing to load and failing to show reach the listeners as the same signal; only the reason
    // can tell them apart.
    const auto failedH = [this](const std::string& reason) { interstitialAdError.dispatch(reason); };
    _kit.signalAdvertLoadFailed.add(this, failedH);
    _kit.signalAdvertFailed.add(this, failedH);
}

void AdvertisingSdkService::init() {
    // With an empty key, or after a failed start, _isStarted stays false, so a later call tries
    // again.
    if (_isStarted || _settings.applicationKey.empty()) return;
    _isStarted = _kit.start(_settings.applicationKey);
    if (!_isStarted) Log::debug(this, "The advertising kit can't start");
}

// If there is none, its availability changes once the kit has loaded one.
void AdvertisingSdkService::preloadRewardedVideo() {
    _preloadCheck.once(200ms, [this] {
        // The kit is asked when the timer fires, not at the call, so a video that arrives within
        // the 200 ms counts too.
        if (_kit.hasVideo()) rewardVideoAvailable.dispatch();
    });
}

void AdvertisingSdkService::videoAvailabilityH() {
    _kit.hasVideo() ? rewardVideoAvailable.dispatch() : rewardVideoUnavailable.dispatch();
}

void AdvertisingSdkService::videoClosedH() {
    _rewardSuccessful ? rewardVideoCloseFinished.dispatch() : rewardVideoCloseAborted.dispatch();
}

}  // namespace client::providers
