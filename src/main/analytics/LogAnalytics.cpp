/*
 * Passes each message to the game-analytics provider as an error event with a numeric severity, or
 * drops it while Core::gaAnalytics is unset.
 */
#include "main/analytics/LogAnalytics.h"

#include "main/Core.h"
#include "main/analytics/GAAnalytics.h"

namespace client::analytics {

void LogAnalytics::log(Severity severity, const std::string& message, const Value& data) const {
    if (Core::gaAnalytics) Core::gaAnalytics->logErrorEvent(static_cast<int>(severity), message, data);
}

}  // namespace client::analytics
