/*
 * Takes one rewarded video at a time from idle through loading and loaded to playing. load() asks
 * the service for a video, the answer lands in answered(), and that arms the timer for the next
 * look. showOffers() uses up the loaded video, and the service's closing or error signal brings
 * control to endShow(), which books what was watched, starts the next load and goes on to
 * payOut(). Core::offerManager can be null in the middle of a restart, so it is tested before use.
 */
#include "main/offers/AdvertisingSDKVideoOffer.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/app/RtAppMain.h"
#include "main/audio/AudioEvent.h"
#include "main/managers/files/IFileManager.h"
#include "main/offers/AdvertisingSDKPayoutEvent.h"
#include "main/offers/OfferManager.h"
#include "main/prizes/services/PrizeService.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/error/ErrorDialog.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"
#include "zel/debug/Debugger.h"

namespace client::offers {

using audio::AudioEvent;

namespace {

constexpr auto MADE_UP_ERROR = 3s;                 // before the stand-in for a video ends
constexpr const char* GIVING_WAY = "lobby_music";  // downloads that wait while a video loads

const std::string& placementForSource(const providers::AdvertisingSDKModel& settings, std::string_view source) {
    if (source == VideoSources::PRIZE) return settings.prizeVideoPlacement;
    if (source == VideoSources::TAP_ME) return settings.tapMeVideoPlacement;
    return settings.videoPlacement;
}

bool bringsCoins(std::string_view source) {
    return source != VideoSources::PRIZE && source != VideoSources::TAP_ME;
}

}  // namespace

AdvertisingSDKVideoOffer::AdvertisingSDKVideoOffer(providers::AdvertisingSdkService& service,
                                                   const providers::AdvertisingSDKModel& settings,
                                                   AdvertisingSDKPayoutComponent& payouts,
                                                   prizes::services::PrizeService& prizes, EventDispatcher& eventBus)
    : OfferItem("advertisingSDKVideo"),
      _service(service),
      _settings(settings),
      _payouts(payouts),
      _prizes(prizes),
      _eventBus(eventBus) {
    _service.rewardVideoAvailable.add(this, &AdvertisingSDKVideoOffer::availableH);
    _service.rewardVideoUnavailable.add(this, &AdvertisingSDKVideoOffer::unavailableH);
    _service.rewardVideoError.add(this, &AdvertisingSDKVideoOffer::errorH);
    _service.rewardVideoCloseFinished.add(this, [this] { endShow(Ending::WATCHED); });
    _service.rewardVideoCloseAborted.add(this, [this] { endShow(Ending::CLOSED); });
}

// Having one ready

void AdvertisingSDKVideoOffer::startPolling(Seconds delay) {
    pollIn(delay);
}

void AdvertisingSDKVideoOffer::pollIn(Milliseconds delay) {
    _poll.once(delay, [this] { load(); });
}

// Returns at once while a video loads, is ready or plays, so timer, tap and endShow() may all call
// it. The downloads paused here are let go in answered(), which needs the service to reply.
void AdvertisingSDKVideoOffer::load() {
    if (_loading || _loaded || _isWatching) return;
    _loading = true;
    Core::fileManager->pauseTag(GIVING_WAY);
    _service.preloadRewardedVideo();
}

void AdvertisingSDKVideoOffer::availableH() {
    if (_isWatching) return;  // the next one is asked for when this has ended
    _delays.resetToAwaitingFill();
    answered(true);
}

void AdvertisingSDKVideoOffer::unavailableH() {
    // The delay moves on first, because answered() reads it to time the next look.
    _delays.progressUnavailableState();
    answered(false);
}

// While nothing plays, endShow() returns at once and the error only counts as a failed load.
// During a video it also ends the show.
void AdvertisingSDKVideoOffer::errorH(const std::string& reason) {
    Log::debug(this, "No video:", reason);
    answered(false);
    endShow(Ending::FAILED);
}

void AdvertisingSDKVideoOffer::answered(bool isLoaded) {
    _loading = false;
    _loaded = isLoaded;
    Core::fileManager->unpauseTag(GIVING_WAY);
    // Armed after a success too, but load() then finds the video ready and returns. From there it
    // is endShow() that sets the cycle going again.
    pollIn(_delays.getDelayTime());
    signalAvailability.dispatch();
}

// Showing it

void AdvertisingSDKVideoOffer::showOffers(std::string_view source) {
    if (_loaded && !_isWatching) {
        show(source);
    } else {
        load();
    }
}

void AdvertisingSDKVideoOffer::show(std::string_view source) {
    _loaded = false;
    _source = source;
    _cover = Dialog::openLoading("AdvertisingSDKVideoOffer");
    // With this setting the reward is booked before the video begins, and a prize is doubled
    // before it too. If the doubling fails, play() is not reached, since doublePrize() calls
    // `next` only on success.
    _isBooked = _settings.enableRewardBeforeVideoStart;
    if (_isBooked) book();
    if (_isBooked && source == VideoSources::PRIZE) {
        doublePrize([this] { play(); });
    } else {
        play();
    }
}

void AdvertisingSDKVideoOffer::play() {
    // Cleared again, because the timer may have loaded a video while the prize was being doubled.
    _loaded = false;
    _isWatching = true;
    _eventBus.dispatchEvent(AudioEvent(AudioEvent::DISABLE_AUDIO));
    Core::analyticsManager->logEvent("video_offer_called", Value::object({{"video_provider", "advertisingSDKVideo"}}));
    signalAvailability.dispatch();
    if (Core::offerManager) Core::offerManager->recordOfferAttempt();
    _service.showRewardedVideo(placementForSource(_settings, _source));
    if (zel::debug::Debugger::instance().getRegister("enable_advertisingSDK_error")->get().toBool()) {
        _madeUpError.once(MADE_UP_ERROR, [this] { errorH("made up"); });
    }
}

void AdvertisingSDKVideoOffer::endShow(Ending ending) {
    // The first ending wins. If a made-up error has ended the show and the service then reports
    // the close, the second call stops here and nothing is booked twice.
    if (!std::exchange(_isWatching, false)) return;
    _madeUpError.stop();
    _eventBus.dispatchEvent(AudioEvent(AudioEvent::ENABLE_AUDIO));
    if (const auto cover = _cover.lock()) cover->close();
    if (ending == Ending::WATCHED && !_isBooked) book();
    // Works only because _isWatching is already cleared; load() would otherwise return without
    // asking.
    load();
    // What was booked before the start is paid whatever the ending. Otherwise WATCHED pays, FAILED
    // tells the player, and CLOSED does neither.
    if (ending == Ending::WATCHED || _isBooked) return payOut();
    if (ending == Ending::FAILED) tellError("VIDEO ERROR : FyberShowVideoPostPayoutProcess_ERROR_VIDEO_ERROR");
}

void AdvertisingSDKVideoOffer::tellError(const char* id) {
    // Before the app is preloaded the message is dropped, not kept for later.
    if (Core::app->isPreloaded()) Dialog::openError(ErrorDialogProperties(Core::localString->load(id)));
}

void AdvertisingSDKVideoOffer::book() {
    _payouts.addTxn(_source == VideoSources::PRIZE ? "doubleup" : _source == VideoSources::TAP_ME ? "tapme" : "coins");
}

// In the middle of a restart it stays booked, and the end of that sends it.
void AdvertisingSDKVideoOffer::payOut() {
    if (!Core::offerManager) return;
    // A prize that was booked early has been doubled in show() already, so it goes straight to the
    // report.
    if (_source != VideoSources::PRIZE || _isBooked) return paidOutH(_source);
    // The source is copied, because another show() may change _source before the answer comes.
    doublePrize([this, source = _source] { paidOutH(source); });
}

// It comes before the video is reported: the server then takes that for the same one.
void AdvertisingSDKVideoOffer::doublePrize(std::function<void()> next) {
    _prizes.loadDoubleUpMysteryBoxData()
        .then(this, [next = std::move(next)](const prizes::PrizeReward&) { next(); })
        .otherwise(this, [this](const Value& reason) {
            Log::debug(this, "The prize was not doubled", "reason", reason);
            if (const auto cover = _cover.lock()) cover->close();
            tellError("VIDEO ERROR : FyberVideoRewardPostPayoutProcess_ERROR_ACKNOWLEDGE");
        });
}

void AdvertisingSDKVideoOffer::paidOutH(const std::string& source) {
    _eventBus.dispatchEvent(AdvertisingSDKPayoutEvent(source));
    // Tested again: the prize's answer arrives later, and the listeners of the event have just
    // run.
    if (!Core::offerManager) return;
    Core::offerManager->recordVideoWatch();
    _payouts.sendNextPendingTxn(bringsCoins(source));
}

}  // namespace client::offers
