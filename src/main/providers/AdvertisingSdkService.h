#pragma once
#include "main/providers/AdvertisingSDKModel.h"
#include "platform/Loop.h"
#include "platform/adverts/AdvertKit.h"

namespace client::providers {

// The game's one way to the advertising kit. Each show ends in one of its signals, and never inside the call.
class AdvertisingSdkService : public Object {
public:
    AdvertisingSdkService(platform::adverts::AdvertKit& kit, const AdvertisingSDKModel& settings);

    void init();  // as soon as the settings are known; at every log-in

    void preloadRewardedVideo();  // tells in a moment if there is one already
    void showRewardedVideo(const std::string& placement) { _kit.showVideo(placement); }
    Signal<> rewardVideoAvailable;
    Signal<> rewardVideoUnavailable;
    Signal<> rewardVideoCloseFinished;  // he has seen it whole
    Signal<> rewardVideoCloseAborted;
    Signal<const std::string&> rewardVideoError;  // it was not shown

    void preloadAds() { _kit.loadAdvert(); }
    void showAd() { _kit.showAdvert(_settings.advertPlacement); }
    Signal<> interstitialAdAvailable;
    Signal<const std::string&> interstitialAdDismissed;  // one of AdShowResults; after a click it comes twice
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

// How an advert between two games was left.
struct AdShowResults {
    static constexpr const char* CLICKED = "AD_SHOWN_USER_ACTION_CLICKED";
    static constexpr const char* CLOSED = "AD_SHOWN_USER_ACTION_CLOSED";
};

}  // namespace client::providers
