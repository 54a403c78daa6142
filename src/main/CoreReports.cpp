// What the locator offers for reports to the game's makers. None of it fails for want of a service.
#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/analytics/LogAnalytics.h"
#include "main/app/settings/LocalSettings.h"
#include "main/net/LogRequest.h"
#include "main/net/ServerManager.h"
#include "main/stats/FirstTimeUserStats.h"
#include "zel/debug/IStorageDebugger.h"

namespace client {

// The reporter is built on the first call and lives until the program ends, so the returned
// reference stays valid for callers that keep it.
analytics::LogAnalytics& Core::analytics() {
    static client::analytics::LogAnalytics reporter;
    return reporter;
}

// Without a stats object the event is dropped, not kept for later.
void Core::recordUserStat(UserStat type, std::optional<int> machineId, bool sendNow) {
    if (firstTimeUserStats) firstTimeUserStats->queueStat(type, machineId, sendNow);
}

void Core::logError(const std::string& dbg, const std::string& type, const Value& extraVars) {
    // The request takes its log text from the debugger and a reference to the server, so a report
    // needs both.
    if (!storageDebugger || !server) return;
    const std::string reportType = type.empty() ? net::LogRequest::ERROR_TYPE : type;
    const auto request = create<net::LogRequest>(storageDebugger->getLogList(1), *server, reportType, dbg,
                                                 /*monitorFirstLog=*/false, /*splitLog=*/false);
    // The number before the increment is sent: at 4, the report carries 4 and the next one 5.
    request->addPostVar("count", errorLogCount++);
    request->addPostVar("sub_type", "error");
    const auto& email = app::settings::LocalSettings::emailCookie;
    if (email && email->exists()) request->addPostVar("email", email->get());
    request->appendPostObject(extraVars);
    server->executeRequest(request);
    // The early return above skips analytics too.
    if (analyticsManager) analyticsManager->logError(reportType, dbg);
}

}  // namespace client
