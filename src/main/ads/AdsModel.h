#pragma once
#include "main/common/time/TimeManager.h"

namespace client::ads {

// How often the player may see an advert, and where, as the advert service says.
struct AdsSettingsVO {
    explicit AdsSettingsVO(const Value& data);

    int internalAdWeightingPercent;  // of the adverts, those for the maker's other apps
    int maxAdsPerSession;
    double minimumIntervalSeconds;  // not a number: never
    int minimumLevelForInternalAds;
    int minimumLevelForExternalAds;
    std::vector<std::string> enabledAdPlacements;
};

// Whether an advert may come between two games.
class AdsModel {
public:
    explicit AdsModel(const TimeManager& time) : _time(time) {}

    bool canShowAd(std::string_view placement) const;
    void adShown();
    void trackAdShowTime();       // the next advert keeps its distance to this moment
    void clearTrackAdShowTime();  // the next advert may come at once

    std::optional<AdsSettingsVO> settings;  // none before the service has answered
    bool adsSuppressed = false;             // until the board that opened by itself has closed
    bool isWayHomeShown = false;            // by a hint, which an advert would cover
    bool boughtViaRemoveAds = false;        // there are no more in this run

private:
    bool isAfterMinimumAdInterval() const;

    const TimeManager& _time;
    int _sessionAdShowCount = 0;  // in this run
};

}  // namespace client::ads
