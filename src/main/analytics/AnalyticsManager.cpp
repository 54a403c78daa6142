/*
 * Passes what features report on to each registered provider, in the order in which the items were
 * added. Level-ups and spins are shaped into named events and go through logEvent(), which also
 * writes to the log. Install attribution stands apart from the items and is told of spins
 * directly.
 */
#include "main/analytics/AnalyticsManager.h"

#include "base/Json.h"
#include "main/Core.h"

namespace client::analytics {

namespace {

constexpr double DEFAULT_GROSS_TO_NET = 0.7;  // what the store leaves of a price

}  // namespace

void AnalyticsManager::logEvent(const std::string& eventId, const Value& parameters) {
    Log::debug(this, eventId + " " + base::json::write(parameters));
    for (const auto& item : _itemList) item->logEvent(eventId, parameters);
}

void AnalyticsManager::logLevelUp(int level, const std::string& machineIdName) {
    logEvent("Levelup", Value::object({{"machine", machineIdName}, {"level", level}}));
}

// The threshold test comes before the remainder: it skips an interval that is OFF (-1) and keeps 0
// from being a divisor. With a threshold of 50, spin 250 sends only BaseGameSpinX, and spin 300
// sends both events.
void AnalyticsManager::logSpin(const std::string& machineIdName, std::int64_t bet, std::int64_t win,
                               std::int64_t spinCount) {
    const auto logEvery = [&](int spins, const char* eventId) {
        if (spins <= 0 || spinCount % spins != 0) return;
        logEvent(eventId, Value::object({{"machine", machineIdName}, {"bet", bet}, {"win", win}, {"spin", spinCount}}));
    };
    logEvery(100, "machine_spin/100");
    logEvery(_model.ampSpinEventThreshold, "BaseGameSpinX");
    // Told of every spin, round count or not.
    _appsFlyerSDK.logAmountOfSpinsEvent(static_cast<double>(spinCount));
}

// Writes to the log only; no provider hears of it. At the default share a price of 10 gives a net
// of 7.
void AnalyticsManager::logIAPPurchase(double usdPrice) {
    const double net = usdPrice * Core::bootVars["iapGrossToNetConversion"].number(DEFAULT_GROSS_TO_NET);
    Log::debug(this, "logIAPPurchase, gross:" + base::number::toText(usdPrice) + " net:" + base::number::toText(net));
}

// Goes to the items alone, without the log line that logEvent() writes.
void AnalyticsManager::logError(const std::string& errorId, const std::string& message) {
    for (const auto& item : _itemList) item->logError(errorId, message);
}

void AnalyticsManager::startTimedEvent(const std::string& eventId) {
    for (const auto& item : _itemList) item->startTimedEvent(eventId);
}

void AnalyticsManager::endTimedEvent(const std::string& eventId) {
    for (const auto& item : _itemList) item->endTimedEvent(eventId);
}

}  // namespace client::analytics
