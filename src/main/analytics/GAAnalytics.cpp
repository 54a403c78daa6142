/*
 * Turns game events into a kind string and a Value of named fields, and passes them through send()
 * to the analytics backend. The log methods differ just in the fields they pack; send() checks
 * that the provider has started, opens a session if none is open, and adds the event.
 * initializeGameAnalytics() has to succeed first, since activate(), deactivate() and send() return
 * at once while _gaInitialized is false. A std::exception from the backend during the start or in
 * send() is logged and goes no further.
 */
#include "main/analytics/GAAnalytics.h"

#include "main/Core.h"
#include "main/app/settings/AppSettings.h"

namespace client::analytics {

void GAAnalytics::initializeGameAnalytics(const std::string& gameKey, const std::string& secretKey) {
    // Both flags fall before the backend is touched, so if start() throws, the provider stays off
    // and a later send() returns at once.
    _gaInitialized = _sessionActive = false;
    try {
        if (Core::emulatedPlatform == "ios") _backend.configure("ios", Core::settings->version, gameKey, secretKey);
        _backend.configure("android", Core::settings->version, gameKey, secretKey);
        _gaInitialized = _backend.start();
        Log::debug(this, _gaInitialized ? "Game analytics started" : "Game analytics refused to start");
    } catch (const std::exception& error) {
        Log::warn(this, "Game analytics failed to start", "error", error.what());
    }
}

void GAAnalytics::activate() {
    if (!_gaInitialized || _sessionActive) return;
    Log::debug(this, "startSession");
    _backend.startSession();
    // Set after startSession() returns: if that throws, the flag stays false and the next event
    // tries again to open a session.
    _sessionActive = true;
}

void GAAnalytics::deactivate() {
    if (!_gaInitialized || !_sessionActive) return;
    Log::debug(this, "endSession");
    _backend.endSession();
    _sessionActive = false;
}

void GAAnalytics::send(std::string_view kind, const Value& fields) {
    if (!_gaInitialized) return;
    try {
        // Does nothing while a session is open; after deactivate(), the next event opens a new
        // one.
        activate();
        _backend.addEvent(kind, fields);
    } catch (const std::exception& error) {
        Log::warn(this, "Game analytics dropped an event", "error", error.what());
    }
}

void GAAnalytics::logErrorEvent(int severity, const std::string& message, const Value& data) {
    Value fields = Value::object({{"severity", severity}, {"message", message}});
    // The field is left out altogether when there is no data, rather than sent empty.
    if (!data.isMissing()) fields.set("data", data);
    send(ERROR_EVENT_TYPE, fields);
}

void GAAnalytics::logDesignEvent(const std::string& eventId, double value) {
    send(DESIGN_EVENT_TYPE, Value::object({{"eventId", eventId}, {"value", value}}));
}

void GAAnalytics::logBusinessEvent(int amount, const std::string& itemType, const std::string& itemId,
                                   const std::string& cartType, const std::string& receipt,
                                   const std::string& signature) {
    send(BUSINESS_EVENT_TYPE, Value::object({{"currency", "USD"},
                                             {"amount", amount},
                                             {"itemType", itemType},
                                             {"itemId", itemId},
                                             {"cartType", cartType},
                                             {"receipt", receipt},
                                             {"signature", signature}}));
}

void GAAnalytics::logResourceEvent(int flowType, const std::string& currency, double amount,
                                   const std::string& itemType, const std::string& itemId) {
    send(RESOURCE_EVENT_TYPE, Value::object({{"flowType", flowType},
                                             {"currency", currency},
                                             {"amount", amount},
                                             {"itemType", itemType},
                                             {"itemId", itemId}}));
}

void GAAnalytics::logProgressionEvent(int status, const std::string& progression1, const std::string& progression2,
                                      const std::string& progression3) {
    // The three steps travel as one list in their order, so an empty step keeps its place.
    send(PROGRESSION_EVENT_TYPE,
         Value::object({{"status", status}, {"progression", Value::list({progression1, progression2, progression3})}}));
}

}  // namespace client::analytics
