/*
 * Decides whether a video may be watched, from two counters, a pause and the limits that fit the
 * player. recordVideoWatch() raises both counters; the day's falls to zero with a new day, the
 * sequence's also when the pause ends. A timer rechecks all this and tells the listeners, and so
 * does each change that the provider signals. init() has to run before the answers mean anything,
 * and destroy() stops the timers until the next one.
 */
#include "main/offers/OfferManager.h"

#include "main/Core.h"
#include "main/app/events/AppEvent.h"
#include "main/data/UserManager.h"
#include "zel/data/Cookie.h"

namespace client::offers {

namespace {

constexpr auto POLL = 10s;

// Numbers the days from 07:00 UTC. At 111599 seconds, 86399 / 86400 rounds down to day 0; one
// second later 86400 / 86400 gives day 1.
double videoDay(const TimeManager& time) {
    constexpr double DAY = 24 * 60 * 60;
    return std::floor(static_cast<double>(time.serverTimeSec() - OfferManager::DAY_BEGINS) / DAY);
}

}  // namespace

OfferManager::OfferManager(AdvertisingSDKVideoProvider& videos, const TimeManager& time, EventDispatcher& eventBus)
    : _videos(videos), _time(time) {
    _videos.signalGotOffers.add(this, &OfferManager::tell);
    _videos.signalSDKVideosAreUnAvailable.add(this, &OfferManager::tell);
    eventBus.add(app::events::AppEvent::SOFT_RESET, this, &OfferManager::destroy);
}

void OfferManager::init(const Value& vars) {
    _vars = vars;
    _day = videoDay(_time);
    // If the server sends no count, the one kept here stands.
    _totalVideosCounter = vars["rewardedVideoSettings"]["paidToday"].whole(_totalVideosCounter);
    _sequenceVideosCounter = 0;
    _poll.every(POLL, [this] {
        // Comes first, so that yesterday's counts neither start a pause nor reach the listeners.
        startDay();
        // His limits may have shrunk since the last one. Who has watched none needs no rest.
        if (_sequenceVideosCounter > 0 && !_pause.isRunning()) pauseIfDue();
        tell();
    });
}

void OfferManager::destroy() {
    _vars = {};
    _poll.stop();
    // The pause can no longer clear the sequence counter once stopped; init() does that instead.
    _pause.stop();
}

void OfferManager::startDay() {
    const double today = videoDay(_time);
    // Stores the new day and compares the old one in a single step, so the counters are cleared
    // once for each change.
    if (std::exchange(_day, today) == today) return;
    _totalVideosCounter = 0;
    _sequenceVideosCounter = 0;
}

bool OfferManager::canWatchVideos(bool checkForLoadedVideo) const {
    // A trial lifts the caps but not the pause.
    if (_pause.isRunning() || !isInitialised() || hasReachedRewardedVideoCap()) return false;
    return !checkForLoadedVideo || hasAdvertisingSDKVideoOffers();
}

bool OfferManager::hasReachedRewardedVideoCap() const {
    if (providers::AdvertisingSDKModel::isOnTrial()) return false;
    return hasReachedCapOfDay() || _sequenceVideosCounter >= limits().maxPerSequence;
}

bool OfferManager::hasReachedCapOfDay() const {
    return _totalVideosCounter >= limits().maxPerSession && !providers::AdvertisingSDKModel::isOnTrial();
}

// They follow his level and his balance. What the server leaves out has no limit.
OfferManager::Limits OfferManager::limits() const {
    constexpr double NONE = std::numeric_limits<double>::infinity();
    const Value& settings = _vars["rewardedVideoSettings"];
    const PlayerData& player = *Core::userManager->currentPlayer();
    // A high level goes before a low balance: at level 50 with a threshold of 40, "highXpSettings"
    // applies even to a player without coins. A low balance counts only after a spin.
    const bool isHigh = player.getLevel()->get() > settings["highXpThreshold"].number(NONE);
    const bool isPoor = _hasSpunThisSession && player.getCoins()->get() < settings["lowCoinThreshold"].number();
    const Value& group = settings[player.isPayingUser() ? "payerSettings" : "nonpayerSettings"];
    const Value& limits = group[isHigh ? "highXpSettings" : isPoor ? "lowCoinSettings" : "elseSettings"];
    return {limits["maxPerSession"].number(NONE), limits["maxPerSequence"].number(NONE),
            Milliseconds(limits["timeInterval"].number())};
}

void OfferManager::showRewardedVideo(std::string_view source) const {
    if (hasAdvertisingSDKVideoOffers()) _videos.getOffer()->showOffers(source);
}

void OfferManager::recordOfferAttempt() const {
    // Set to 1 each time, so it marks that there was an attempt and doesn't count them.
    Core::cookie->getData("OfferManager_offerAttempt")->set(1);
    Core::cookie->commit();
}

void OfferManager::recordVideoWatch() {
    // A video that ends after the day has turned counts towards the new day.
    startDay();
    ++_totalVideosCounter;
    ++_sequenceVideosCounter;
    pauseIfDue();
}

void OfferManager::pauseIfDue() {
    const Limits now = limits();
    // With a limit of 3, the third video starts the pause. The counter stays at 3 until the pause
    // ends, and the day's total is left alone.
    if (_sequenceVideosCounter < now.maxPerSequence) return;
    _pause.once(now.timeInterval, [this] { _sequenceVideosCounter = 0; });
}

// What partners offer

bool OfferManager::checkPayments() const {
    bool isExpected = false;
    for (const auto& item : _offerList) {
        // Asked before checkOffers(), which may change the answer. Once one has said yes the rest
        // aren't asked, but checkOffers() still runs for each.
        isExpected = isExpected || item->needsAckCheck();
        item->checkOffers();
    }
    return isExpected;
}

void OfferManager::setOffer(std::shared_ptr<OfferItem> offer) {
    if (offer) _offer = std::move(offer);
}

void OfferManager::showOffers(std::string_view source) const {
    if (_offer) _offer->showOffers(source);
}

}  // namespace client::offers
