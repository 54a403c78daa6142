/*
 * Sends spin, level, purchase and Facebook milestones to the attribution backend, and passes what
 * that learns of the install's origin to the game server. The log methods build a name and a
 * Value, which send() writes as JSON for the backend if the model is enabled; sendOnce() asks
 * trigger() as well. In the other direction, noticeH() hands loaded conversion data to the server,
 * and when that succeeds, installUpdatedH() asks over the event bus for the offers to be loaded.
 * init() connects the handler and destroy() removes it.
 */
#include "main/analytics/RTAppsFlyerSDK.h"

#include "base/Json.h"
#include "main/Core.h"
#include "main/common/offerack/OfferAcknowledgementEvent.h"

namespace client::analytics {

namespace {

constexpr std::array MILESTONE_SPINS{100, 300};
constexpr std::array MILESTONE_LEVELS{3, 10, 11, 12, 13, 14, 15, 20};

}  // namespace

void RTAppsFlyerSDK::init() {
    BaseAppsFlyer::init();
    if (!_model.enabled) return;
    // The handler is in place before the backend is asked for conversion data or started, so an
    // early notice is not missed.
    _backend.signalNotice.add(this, &RTAppsFlyerSDK::noticeH);
    _backend.registerForConversionData();
    _backend.initialise(_model.developerKey, _model.appID);
    Log::debug(this, "appID " + _model.appID);
    _backend.setAppUserId(Core::naid);
    Log::debug(this, "App user id set to NAID");
    Log::debug(this, "device", "id", _backend.deviceId());
    _backend.start(_model.developerKey, _model.appID);
}

void RTAppsFlyerSDK::destroy() {
    _backend.signalNotice.removeOwner(*this);
    BaseAppsFlyer::destroy();
}

void RTAppsFlyerSDK::send(const std::string& eventName, const Value& values, const std::string& logLine) {
    if (!_model.enabled) return;
    Log::debug(this, logLine);
    _backend.logEvent(eventName, base::json::write(values));
}

void RTAppsFlyerSDK::sendOnce(const std::string& eventName, const Value& values, const std::string& logLine) {
    // The enabled test comes first, so trigger() is not called for an event that send() would
    // refuse.
    if (_model.enabled && trigger(eventName)) send(eventName, values, logLine);
}

void RTAppsFlyerSDK::logAmountOfSpinsEvent(double amountOfSpins) {
    // Matches the exact count: 100 and 300 pass, 99 and 101 do not.
    if (std::ranges::count(MILESTONE_SPINS, amountOfSpins) == 0) return;
    const std::string spins = base::number::toText(amountOfSpins);
    send("amountOfSpins" + spins, Value::object({{"value", amountOfSpins}}), "track amountOfSpins " + spins);
}

void RTAppsFlyerSDK::logXPLevel(int level) {
    // Level 10 becomes the event "xpLevel10" with the value 10; level 9 is not in the list and
    // sends nothing.
    if (std::ranges::count(MILESTONE_LEVELS, level) == 0) return;
    const std::string number = std::to_string(level);
    sendOnce("xpLevel" + number, Value::object({{"value", level}}), "xpLevel " + number);
}

void RTAppsFlyerSDK::logPurchaseEvent(const std::string& /*receipt*/, double usdPrice) {
    send("af_purchase", Value::object({{"af_revenue", usdPrice}, {"af_currency", "USD"}}),
         "iapPurchase " + base::number::toText(usdPrice));
}

void RTAppsFlyerSDK::logFBConnect() {
    sendOnce("fbConnect", Value::object(), "logFBConnect");
}

void RTAppsFlyerSDK::test() {
    send("testEvent", testValues(), "testEvent");
}

void RTAppsFlyerSDK::noticeH(AttributionBackend::Notice notice, const std::string& data) {
    Log::debug(this, "attribution notice", "type", static_cast<int>(notice), "data", data);
    if (notice != AttributionBackend::Notice::CONVERSION_DATA_LOADED || data.empty()) return;
    const auto request = net::ServerRequest::quiet(UDATE_INSTALL_URL);
    request->addGetVar("install_conversion_data", data);
    _server.executeRequest(request).then(this, &RTAppsFlyerSDK::installUpdatedH).otherwise(this, [this] {
        Log::debug(this, "onError");
    });
}

void RTAppsFlyerSDK::installUpdatedH() {
    using common::offerack::OfferAcknowledgementEvent;
    _eventBus.dispatchEvent(OfferAcknowledgementEvent(OfferAcknowledgementEvent::LOAD_OFFERS_IN_SESSION));
}

}  // namespace client::analytics
