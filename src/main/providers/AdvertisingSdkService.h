#pragma once
#include "main/ads/AdItem.h"
#include "main/providers/AdvertisingSDKModel.h"
#include "platform/Loop.h"
#include "platform/adverts/AdvertKit.h"

namespace client::providers {

// The game's one way to the advertising kit. Each show ends in one of its signals, and never inside the call.
class AdvertisingSdkService : public Object {
public:
    AdvertisingSdkService(platform::adverts::AdvertKit& kit, const AdvertisingSDKModel& settings);

    void init();  // once the settings are known; again does no harm

    void preloadRewardedVideo();  // tells in a moment if there is one already
    void showRewardedVideo(const std::string& placement) { _kit.showVideo(placement); }
    Signal<> rewardVideoAvailable;
    Signal<> rewardVideoUnavailable;
    Signal<> rewardVideoStarted;        // a given name, which nobody hears
    Signal<> rewardVideoCloseFinished;  // he has seen it whole
    Signal<> rewardVideoCloseAborted;
    Signal<const std::string&> rewardVideoError;  // it was not shown

    void preloadAds() { _kit.loadAdvert(); }
    void showAd() { _kit.showAdvert(_settings.advertPlacement); }
    Signal<> interstitialAdAvailable;
    Signal<const std::string&> interstitialAdDismissed;  // one of ads::AdShowResults; after a click it comes twice
    Signal<const std::string&> interstitialAdError;      // none was loaded, or shown

private:
    void videoAvailabilityH();
    void videoClosedH();

    platform::adverts::AdvertKit& _kit;
    const AdvertisingSDKModel& _settings;
    platform::Timer _preloadCheck;
    bool _isStarted = false;
    bool _rewardSuccessful = false;  // of the video that plays
};

}  // namespace client::providers
