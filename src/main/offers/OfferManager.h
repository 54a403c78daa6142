#pragma once
#include "main/common/time/TimeManager.h"
#include "main/offers/AdvertisingSDKVideoProvider.h"

namespace client::offers {

// Whether the player may watch a video now: one is ready, and he has not yet had his share of them. The server
// says how many he has had of the day's, and those since are counted here. It also keeps whatever else partners offer.
class OfferManager : public Object {
public:
    static constexpr const char* PLACEMENT_HUD_EARN = "hud_earn";
    static constexpr const char* PLACEMENT_BUY_CREDIT = "buy_credit";
    static constexpr const char* PLACEMENT_OUT_COIN = "out_coin";
    static std::vector<std::string> getPlacements() {
        return {PLACEMENT_HUD_EARN, PLACEMENT_BUY_CREDIT, PLACEMENT_OUT_COIN};
    }

    static constexpr std::int64_t DAY_BEGINS = 7 * 60 * 60;  // seconds, UTC

    OfferManager(AdvertisingSDKVideoProvider& videos, const TimeManager& time, EventDispatcher& eventBus);

    void init(const Value& vars);  // at every log-in
    void destroy();                // at a restart

    bool isInitialised() const { return _vars["videoOfferProvider"].text() == _videos.getType(); }
    bool canWatchVideos(bool checkForLoadedVideo = true) const;
    bool canWatchVideosBasedOnOurRestrictions() const { return canWatchVideos(false); }  // once there is one
    bool hasAdvertisingSDKVideoOffers() const { return _videos.hasOffers(); }
    bool hasReachedRewardedVideoCap() const;
    bool hasReachedCapOfDay() const;                        // beyond it none is paid
    void showRewardedVideo(std::string_view source) const;  // if there is one, whatever his share
    void recordOfferAttempt() const;
    void recordVideoWatch();
    void recordEarlierVideos(int videos) { _totalVideosCounter += videos; }  // which the server has yet to pay
    void spinStarted() { _hasSpunThisSession = true; }

    // One of the two, every few seconds: whether he can watch one.
    Signal<> rewardVideosEnabledSignal;
    Signal<> rewardVideoDisabledSignal;

    void addItem(std::shared_ptr<OfferItem> item) { _offerList.push_back(std::move(item)); }
    bool checkPayments() const;                       // whether one of them waits for what the server has granted
    void setOffer(std::shared_ptr<OfferItem> offer);  // the one that is shown from now on; none leaves it as it is
    bool hasOffers() const { return _offer != nullptr; }
    void showOffers(std::string_view source) const;

private:
    struct Limits {
        double maxPerSession;  // from one day's reset to the next
        double maxPerSequence;
        Milliseconds timeInterval;  // of the pause after that
    };

    Limits limits() const;
    void tell() { (canWatchVideos() ? rewardVideosEnabledSignal : rewardVideoDisabledSignal).dispatch(); }
    void startDay();
    void pauseIfDue();

    AdvertisingSDKVideoProvider& _videos;
    const TimeManager& _time;
    Value _vars;
    bool _hasSpunThisSession = false;
    std::int64_t _totalVideosCounter = 0;
    int _sequenceVideosCounter = 0;
    double _day = 0;
    platform::Timer _pause;
    platform::Timer _poll;
    std::vector<std::shared_ptr<OfferItem>> _offerList;
    std::shared_ptr<OfferItem> _offer;
};

}  // namespace client::offers
