#pragma once
#include "main/ads/AdItem.h"
#include "main/common/time/TimeManager.h"

namespace client::ads {

// How often the player may see an advert, and where, as the advert service says.
struct AdsSettingsVO {
    explicit AdsSettingsVO(const Value& data);

    int internalAdWeightingPercent;  // of the adverts, those for the maker's other apps
    int maxAdsPerSession;
    Seconds minimumIntervalSeconds;  // not a number: never
    int minimumLevelForInternalAds;
    int minimumLevelForExternalAds;
    std::vector<std::string> enabledAdPlacements;
};

// Nobody has asked for an advert: a finger that is on its way to something else must not land on it.
constexpr auto DEAF_UNDER_ADVERT = 1s;

// Whether an advert may come between two games.
class AdsModel {
public:
    explicit AdsModel(const TimeManager& time) : _time(time) {}

    bool canShowAd(std::string_view placement) const;
    void adShown();
    void addItem(std::shared_ptr<AdItem> item) { _adItems.push_back(std::move(item)); }
    void trackAdShowTime();       // the next advert keeps its distance to this moment
    void clearTrackAdShowTime();  // the next advert may come at once

    std::optional<AdsSettingsVO> settings;  // none before the service has answered
    bool adsSuppressed = false;             // until the board that opened by itself has closed
    bool isWayHomeShown = false;            // by a hint, which an advert would cover
    bool isWayHomeSpared = false;           // he has won much at the machine, or was held up on leaving it
    std::optional<int> promotingMachine;    // its last spin has asked to tell of another app
    bool boughtViaRemoveAds = false;        // there are no more in this run

private:
    bool isAfterMinimumAdInterval() const;

    const TimeManager& _time;
    std::vector<std::shared_ptr<AdItem>> _adItems;  // of partners; none of them shows adverts between two games
    int _sessionAdShowCount = 0;                    // in this run
};

}  // namespace client::ads
