/*
 * Offers one method for each kind of event and a single private way to the backend for them all.
 * Callers first give the keys to initializeGameAnalytics(); after that they can log without
 * calling activate(), because sending opens a session when needed. activate() and deactivate()
 * bracket a session and may be called repeatedly, as _sessionActive turns a second call into
 * nothing.
 */
#pragma once
#include "main/analytics/AnalyticsBackend.h"
#include "main/analytics/AnalyticsItem.h"

namespace client::analytics {

// The game-analytics provider, to which errors are reported. Until it is initialised it does nothing, and a failure of
// the service behind it never reaches the caller.
class GAAnalytics : public AnalyticsItem {
public:
    // These go to the backend as the event's kind, so a changed string changes what it receives.
    static constexpr std::string_view BUSINESS_EVENT_TYPE = "businessEventType";
    static constexpr std::string_view RESOURCE_EVENT_TYPE = "resourceventType";
    static constexpr std::string_view PROGRESSION_EVENT_TYPE = "progressionEventType";
    static constexpr std::string_view ERROR_EVENT_TYPE = "errorEventType";
    static constexpr std::string_view DESIGN_EVENT_TYPE = "designEventType";

    explicit GAAnalytics(AnalyticsBackend& backend) : _backend(backend) {}

    void initializeGameAnalytics(const std::string& gameKey, const std::string& secretKey);
    void activate();
    void deactivate();

    void logErrorEvent(int severity, const std::string& message, const Value& data = {});
    void logDesignEvent(const std::string& eventId, double value);
    void logBusinessEvent(int amount, const std::string& itemType, const std::string& itemId,
                          const std::string& cartType, const std::string& receipt, const std::string& signature);
    void logResourceEvent(int flowType, const std::string& currency, double amount, const std::string& itemType,
                          const std::string& itemId);
    void logProgressionEvent(int status, const std::string& progression1, const std::string& progression2,
                             const std::string& progression3);

private:
    void send(std::string_view kind, const Value& fields);

    // Borrowed, not owned: it has to outlive this object.
    AnalyticsBackend& _backend;
    bool _gaInitialized = false;
    bool _sessionActive = false;
};

}  // namespace client::analytics
