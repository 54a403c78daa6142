/*
 * Decides whether an advert may come at a placement. It weighs the service's settings, flags that
 * other code sets on the model, the number of adverts shown in this run, and the server time of
 * the last one, which is kept in a cookie.
 */
#include "main/ads/AdsModel.h"

#include "main/Core.h"
#include "main/data/Record.h"
#include "zel/data/Cookie.h"

namespace client::ads {

namespace {

constexpr const char* LAST_SHOW_TIME = "AdsModel_lastAdShowTime";  // server milliseconds

}  // namespace

AdsSettingsVO::AdsSettingsVO(const Value& data)
    : internalAdWeightingPercent(data::toInt(data["weighting_percent"])),
      maxAdsPerSession(data::toInt(data["max_ads_per_session"])),
      minimumIntervalSeconds(data::toReal(data["min_interval"])),
      minimumLevelForInternalAds(data::toInt(data["min_level_internal_ads"])),
      minimumLevelForExternalAds(data::toInt(data["min_level_external_ads"])) {
    for (const Value& placement : data["ad_placements"].items()) enabledAdPlacements.push_back(placement.text());
}

// The first is free of the limit: it tells how many may follow.
bool AdsModel::canShowAd(std::string_view placement) const {
    // Without settings the answer is no, which also lets the next statement read them unchecked.
    if (!settings || adsSuppressed || isWayHomeShown || !isAfterMinimumAdInterval()) return false;
    // With a maximum of 3 the counts 0 to 3 pass, so a fourth advert is the last.
    return _sessionAdShowCount <= settings->maxAdsPerSession &&
           std::ranges::find(settings->enabledAdPlacements, placement) != settings->enabledAdPlacements.end();
}

bool AdsModel::isAfterMinimumAdInterval() const {
    const Milliseconds last(Core::cookie->getData(LAST_SHOW_TIME)->get().number());
    // The units are converted by the comparison: for a minimum of 30 seconds, 30000 ms are not yet
    // enough and 30001 are.
    return _time.serverTimeMs() - last > settings->minimumIntervalSeconds;
}

void AdsModel::adShown() {
    // AdSoftResetCommand leaves this count alone, so a new log-in does not start it afresh.
    ++_sessionAdShowCount;
    trackAdShowTime();
}

void AdsModel::trackAdShowTime() {
    Core::cookie->getData(LAST_SHOW_TIME)->set(_time.serverTimeMs().count());
}

void AdsModel::clearTrackAdShowTime() {
    Log::debug(this, "AdsModel clearTrackAdShowTime");
    Core::cookie->getData(LAST_SHOW_TIME)->set(0);
}

}  // namespace client::ads
