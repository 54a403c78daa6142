#pragma once
#include "main/common/time/TimeManager.h"
#include "main/offers/AdvertisingSDKVideoOffer.h"

namespace client::offers {

// Whether the player may watch a video now: one is ready, and he has not yet had his share of them. It counts from one
// log-in to the next, and the server from one day to the next.
class OfferManager : public Object {
public:
    OfferManager(AdvertisingSDKVideoOffer& video, const TimeManager& time, const Value& vars);

    bool canWatchVideos() const { return _video.isLoaded() && canWatchVideosBasedOnOurRestrictions(); }
    bool canWatchVideosBasedOnOurRestrictions() const;  // once there is one
    void showRewardedVideo(std::string_view source);    // if he may
    void recordVideoWatch();

    Signal<bool> signalVideosEnabled;  // whether he can watch one; every few seconds

private:
    struct Limits {
        double maxPerSession;  // from one day's reset to the next
        double maxPerSequence;
        double timeInterval;  // milliseconds of the pause after that
    };

    Limits limits() const;
    void tell() { signalVideosEnabled.dispatch(canWatchVideos()); }
    void startDay();
    void pauseIfDue();

    AdvertisingSDKVideoOffer& _video;
    const TimeManager& _time;
    const Value _vars;
    int _totalVideosCounter = 0;
    int _sequenceVideosCounter = 0;
    double _day;
    platform::Timer _pause;
    platform::Timer _poll;
};

}  // namespace client::offers
