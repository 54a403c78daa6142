/*
 * Keeps one advert of the maker's ready, shows it, and then fetches the next. loadNextAd() asks
 * the service, receivedH() starts the downloads, and checkLoaded() opens the way for showAd() once
 * nothing is outstanding. After the poster, posterClosedH() leads to endShow(), directly or by way
 * of a question, and that settles the promise and begins the round again. The listeners of a load
 * belong to _load, so dropping it cuts off whatever is still on its way.
 */
#include "main/ads/CrossPromoAdProvider.h"

#include "main/Core.h"
#include "main/ads/CrossPromoConfirmDialog.h"
#include "main/app/RtAppMain.h"
#include "main/managers/files/IFileManager.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/sale/SalesDialog.h"
#include "platform/web/Browser.h"
#include "zel/cache/request/BitmapCacheRequest.h"
#include "zel/gpustage/GpuStage.h"

namespace client::ads {

using ui::dialogs::sale::SalesDialog;
using zel::cache::request::BitmapCacheRequest;
using zel::cache::request::CacheRequest;

namespace {

constexpr auto KEPT = 24h;  // on the device

}  // namespace

CrossPromoAdVO::CrossPromoAdVO(const Value& data)
    : requestId(data["request_id"].toText()),
      adImgUrl(data["target_ad_img_url"].text()),
      targetUrl(data["target_url"].text()),
      iconUrl(data["target_app_icon_url"].text()),
      asksFirst(data["boot_confirm_data"].isObject()) {
    for (const Value& replacement : data["boot_confirm_data"]["text_replacements"].items()) {
        // Other ids are passed over; if one comes twice, the last value stays.
        if (replacement["id"].text() == "TEXT_1") appText = replacement["value"].text();
        if (replacement["id"].text() == "TEXT_2") coinsText = replacement["value"].text();
    }
}

// Having one ready

void CrossPromoAdProvider::loadNextAd() {
    // Drops the listeners of an earlier request, so a late answer to it cannot overwrite the
    // advert that is asked for now.
    reset();
    if (!Core::app->isPreloaded()) return;  // a restart has ended the last one
    _load = create<Object>();
    _service.getNextAd()
        .then(_load.get(), [this](const Value& data) { receivedH(data); })
        .otherwise(_load.get(), [this](const Value& reason) { Log::warn(this, "No advert", "reason", reason); });
}

// Leaves _ad, _picture and _show alone, because endShow() still needs the last two if a poster is
// up at that moment.
void CrossPromoAdProvider::reset() {
    _isLoaded = false;
    _load = nullptr;
    _icon = nullptr;
}

void CrossPromoAdProvider::receivedH(const Value& data) {
    _ad.emplace(data);
    // Without a poster nothing is downloaded and canShow() stays false until loadNextAd() is
    // called again.
    if (_ad->adImgUrl.empty()) {
        return Log::debug(this, "Empty Ad - Configure cross promo service globally to recieve cross promo ads");
    }
    _picture = create<CacheRequest>(_ad->adImgUrl);
    _picture->setExpireTime(KEPT);
    _picture->signalLoadComplete.add(_load.get(), [this] { checkLoaded(); });
    if (!_ad->iconUrl.empty()) {
        _icon = create<BitmapCacheRequest>(_ad->iconUrl);
        _icon->setExpireTime(KEPT);
        _icon->signalBitmapComplete.add(_load.get(), [this] { iconH(); });
        _icon->signalBitmapError.add(_load.get(), [this] { iconH(); });
        _icon->signalLoadError.add(_load.get(), [this] { iconH(); });
        Core::fileManager->execute(_icon);
    }
    // Started last, when _icon is already set: a poster that completes at once still finds the
    // icon outstanding and waits for it.
    Core::fileManager->execute(_picture);
}

void CrossPromoAdProvider::iconH() {
    // An empty _icon means that no icon is awaited, so it is cleared on failure too. The local
    // pointer keeps the request alive while its own signal is running.
    const auto icon = std::exchange(_icon, nullptr);
    if (icon->isLoaded()) _ad->icon = icon->getBitmap();
    checkLoaded();
}

void CrossPromoAdProvider::checkLoaded() {
    // Called as each download ends, in either order. If the poster is first, _icon is still set
    // and the result is false; iconH() then clears it and asks again, which gives true.
    _isLoaded = _picture && _picture->isComplete() && !_icon;
}

// Showing it

Promise<std::string> CrossPromoAdProvider::showAd() {
    // An advert is offered once. Call this only after canShow() has said yes, since _ad is used
    // unchecked below.
    _isLoaded = false;
    _show.emplace();
    _service.recordImpression(_ad->requestId);
    const auto poster = Dialog::openCrosspromoDialog(_ad->adImgUrl);
    poster->signalPreOpen.addOnce(this, [] { Core::gpuStage->ignoreInputFor(DEAF_UNDER_ADVERT); });
    poster->signalPostClose.addOnce(this, [this](DisplayDialog& closed) {
        // A closed poster is destroyed as well. Without this removal posterClosedH() would run a
        // second time, for a show that has already ended.
        closed.signalDestroyed.removeOwner(*this);
        posterClosedH(!static_cast<const SalesDialog&>(closed).wasDismissed());
    });
    poster->signalDestroyed.addOnce(this, [this] { posterClosedH(false); });  // it had to give way
    return _show->promise();
}

void CrossPromoAdProvider::posterClosedH(bool isTapped) {
    // The question needs the icon: if that failed to load, a tap opens the page directly even
    // where asksFirst is set.
    if (isTapped && _ad->asksFirst && _ad->icon) {
        const auto question = Dialog::open<CrossPromoConfirmDialog>(Dialog::Turn::PRIORITY, *_ad);
        question->installBtnClickSignal.add(this, &CrossPromoAdProvider::openAd);
        // Tied to the end of the question and not to a button, so that cancelling ends the show
        // too.
        question->signalDestroyed.add(this, &CrossPromoAdProvider::endShow);
    } else {
        if (isTapped) openAd();
        endShow();
    }
}

void CrossPromoAdProvider::openAd() {
    _service.recordAdClick(_ad->requestId);
    platform::web::Browser::openPage(_ad->targetUrl);
}

void CrossPromoAdProvider::endShow() {
    // Done while _picture is still the poster just shown; the next load puts another in its place.
    _picture->destroyFile();
    // The deferred is taken out before the next load and resolved last, so whoever waits for it
    // finds no trace of the old show here.
    const auto show = std::exchange(_show, std::nullopt);
    loadNextAd();
    show->resolve("");
}

}  // namespace client::ads
