#include "main/offers/AdvertisingSDKVideoOffer.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/app/RtAppMain.h"
#include "main/audio/AudioEvent.h"
#include "main/managers/files/IFileManager.h"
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

constexpr double FIRST_POLL = 15'000;              // milliseconds
constexpr double MADE_UP_ERROR = 3'000;            // before the stand-in for a video ends
constexpr const char* GIVING_WAY = "lobby_music";  // downloads that wait while a video loads

}  // namespace

AdvertisingSDKVideoOffer::AdvertisingSDKVideoOffer(providers::AdvertisingSdkService& service,
                                                   const providers::AdvertisingSDKModel& settings,
                                                   AdvertisingSDKPayoutComponent& payouts,
                                                   prizes::services::PrizeService& prizes, ads::AdsModel& adverts,
                                                   EventDispatcher& eventBus)
    : _service(service),
      _settings(settings),
      _payouts(payouts),
      _prizes(prizes),
      _adverts(adverts),
      _eventBus(eventBus) {
    _service.rewardVideoAvailable.add(this, &AdvertisingSDKVideoOffer::availableH);
    _service.rewardVideoUnavailable.add(this, &AdvertisingSDKVideoOffer::unavailableH);
    _service.rewardVideoError.add(this, &AdvertisingSDKVideoOffer::errorH);
    _service.rewardVideoCloseFinished.add(this, [this] { endShow(Ending::WATCHED); });
    _service.rewardVideoCloseAborted.add(this, [this] { endShow(Ending::CLOSED); });
}

// Having one ready

void AdvertisingSDKVideoOffer::delaySDKVideoPoll() {
    pollIn(FIRST_POLL);
}

void AdvertisingSDKVideoOffer::pollIn(double milliseconds) {
    _poll.once(milliseconds, [this] { load(); });
}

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
    _delays.progressUnavailableState();
    answered(false);
}

void AdvertisingSDKVideoOffer::errorH(const std::string& reason) {
    Log::debug(this, "No video:", reason);
    answered(false);
    endShow(Ending::FAILED);
}

void AdvertisingSDKVideoOffer::answered(bool isLoaded) {
    _loading = false;
    _loaded = isLoaded;
    Core::fileManager->unpauseTag(GIVING_WAY);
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
    _isWatching = true;
    _source = source;
    _isBooked = _settings.enableRewardBeforeVideoStart;
    if (_isBooked) book();
    if (isForPrize()) _adverts.trackAdShowTime();
    _eventBus.dispatchEvent(AudioEvent(AudioEvent::DISABLE_AUDIO));
    _cover = Dialog::openLoading("AdvertisingSDKVideoOffer");
    Core::analyticsManager->logEvent("video_offer_called", Value::object({{"video_provider", "advertisingSDKVideo"}}));
    signalAvailability.dispatch();
    _service.showRewardedVideo(isForPrize() ? _settings.prizeVideoPlacement : _settings.videoPlacement);
    if (zel::debug::Debugger::instance().getRegister("enable_advertisingSDK_error")->get().toBool()) {
        _madeUpError.once(MADE_UP_ERROR, [this] { errorH("made up"); });
    }
}

void AdvertisingSDKVideoOffer::endShow(Ending ending) {
    if (!std::exchange(_isWatching, false)) return;
    _madeUpError.stop();
    _eventBus.dispatchEvent(AudioEvent(AudioEvent::ENABLE_AUDIO));
    if (const auto cover = _cover.lock()) cover->close();
    if (ending == Ending::WATCHED && !_isBooked) {
        book();
        _isBooked = true;
    }
    load();
    if (_isBooked) return payOut();
    if (ending == Ending::FAILED && Core::app->isPreloaded()) {
        Dialog::openError(
            ErrorDialogProperties(Core::localString->load("Sorry, this video can't be shown. Please try another.")));
    }
}

// In the middle of a restart it stays booked, and the end of that sends it.
void AdvertisingSDKVideoOffer::payOut() {
    if (!Core::offerManager) return;
    Core::offerManager->recordVideoWatch();
    if (!isForPrize()) {
        _payouts.sendNextPendingTxn();
        return;
    }
    // First the prize is doubled: the server then takes the video for the same one.
    const auto confirm = [this] { _payouts.sendNextPendingTxn(false); };
    _prizes.loadDoubleUpMysteryBoxData()
        .then(this, [confirm](const prizes::PrizeReward&) { confirm(); })
        .otherwise(this, [confirm](const Value&) { confirm(); });
}

}  // namespace client::offers
