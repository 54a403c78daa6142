#include "main/offers/OfferManager.h"

#include "main/Core.h"
#include "main/data/UserManager.h"

namespace client::offers {

namespace {

constexpr double POLL = 10'000;  // milliseconds
constexpr const char* PROVIDER = "fyberVideo";

// They begin at seven, as the server's do.
double videoDay(const TimeManager& time) {
    constexpr double HOUR = 60 * 60;
    return std::floor((static_cast<double>(time.serverTimeSec()) - 7 * HOUR) / (24 * HOUR));
}

}  // namespace

OfferManager::OfferManager(AdvertisingSDKVideoOffer& video, const TimeManager& time, const Value& vars)
    : _video(video), _time(time), _vars(vars), _day(videoDay(time)) {
    _video.signalAvailability.add(this, &OfferManager::tell);
    _poll.every(POLL, [this] {
        startDay();
        // His limits may have shrunk since the last one. Who has watched none needs no rest.
        if (_sequenceVideosCounter > 0 && !_pause.isRunning()) pauseIfDue();
        tell();
    });
}

void OfferManager::startDay() {
    const double today = videoDay(_time);
    if (std::exchange(_day, today) == today) return;
    _totalVideosCounter = 0;
    _sequenceVideosCounter = 0;
}

bool OfferManager::canWatchVideosBasedOnOurRestrictions() const {
    if (_pause.isRunning() || _vars["videoOfferProvider"].text() != PROVIDER) return false;
    if (providers::AdvertisingSDKModel::isOnTrial()) return true;
    const Limits now = limits();
    return _totalVideosCounter < now.maxPerSession && _sequenceVideosCounter < now.maxPerSequence;
}

// They follow his level and his balance. What the server leaves out has no limit.
OfferManager::Limits OfferManager::limits() const {
    constexpr double NONE = std::numeric_limits<double>::infinity();
    const Value& settings = _vars["rewardedVideoSettings"];
    const PlayerData& player = *Core::userManager->currentPlayer();
    const bool isHigh = player.getLevel()->get() > settings["highXpThreshold"].number(NONE);
    const bool isPoor = Core::spinCount > 0 && player.getCoins()->get() < settings["lowCoinThreshold"].number();
    const Value& group = settings[player.isPayingUser() ? "payerSettings" : "nonpayerSettings"];
    const Value& limits = group[isHigh ? "highXpSettings" : isPoor ? "lowCoinSettings" : "elseSettings"];
    return {limits["maxPerSession"].number(NONE), limits["maxPerSequence"].number(NONE),
            limits["timeInterval"].number()};
}

void OfferManager::showRewardedVideo(std::string_view source) {
    if (canWatchVideos()) _video.showOffers(source);
}

void OfferManager::recordVideoWatch() {
    ++_totalVideosCounter;
    ++_sequenceVideosCounter;
    pauseIfDue();
}

void OfferManager::pauseIfDue() {
    const Limits now = limits();
    if (_sequenceVideosCounter < now.maxPerSequence) return;
    _pause.once(now.timeInterval, [this] { _sequenceVideosCounter = 0; });
}

}  // namespace client::offers
