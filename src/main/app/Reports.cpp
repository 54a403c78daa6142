/*
 * Passes reports from the framework on to Core's services: logs go to the server in a request,
 * errors go to analytics. Logs for the next start are only noted in local cookies here, and
 * nothing is sent.
 */
#include "main/app/Reports.h"

#include "main/Core.h"
#include "main/analytics/LogAnalytics.h"
#include "main/app/settings/LocalSettings.h"
#include "main/app/settings/ProductSettings.h"
#include "main/net/LogRequest.h"
#include "main/net/ServerManager.h"
#include "zel/debug/IStorageDebugger.h"

namespace client::app {

std::string Reports::supportAddress() const {
    return settings::ProductSettings::supportAddress;
}

void Reports::uploadLogs(const LogUpload& upload) {
    const auto request = create<net::LogRequest>(Core::storageDebugger->getLogList(), *Core::server, upload.type,
                                                 upload.description, /*monitorFirstLog=*/true);
    // The fields must be in the request before it is executed.
    request->appendPostObject(upload.fields);
    Core::server->executeRequest(request);
}

void Reports::uploadLogsAtNextStart(const std::string& description) {
    using settings::LocalSettings;
    // Without the cookie the note is dropped silently. Only this one is tested, so the
    // description's cookie has to be set up along with it.
    if (!LocalSettings::autoLogCookie) return;
    LocalSettings::autoLogCookie->set("1");
    LocalSettings::autoLogbugDescCookie->set(description);
}

void Reports::analyticsError(const std::string& message) {
    Core::analytics().error(message);
}

}  // namespace client::app
