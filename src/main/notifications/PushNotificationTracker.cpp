/*
 * Reports an opened notification twice, independently: to the push service as a PUT, and to the
 * game server through a request whose outcome nobody waits for. Neither report holds up the other,
 * and a failure of the first is only logged.
 */
#include "main/notifications/PushNotificationTracker.h"

#include "base/Json.h"
#include "base/Url.h"
#include "main/Core.h"
#include "main/app/settings/ProductSettings.h"
#include "main/net/ServerManager.h"
#include "zel/net/HttpManager.h"

namespace client::notifications {

using zel::net::HttpRequest;

namespace {

void markOpened(const std::string& id) {
    const std::string path = app::settings::ProductSettings::pushPath() + "/api/v1/notifications/";
    // The id is encoded because it becomes part of the path, where a slash or question mark would
    // change the address.
    const auto mark = create<HttpRequest>(path + base::url::encode(id));
    mark->setPostData(base::json::write(Value::object({{"opened", true}})), "application/json");
    mark->sendAs("PUT");
    // Makes a listener for each outcome. It keeps only the pointer to the text, which is enough
    // because string literals last as long as the program.
    const auto tell = [](const char* end) {
        return [end](const HttpRequest& ended) { Log::debug(typeid(PushNotificationTracker), end, ended.getUrl()); };
    };
    mark->signalComplete.add(mark.get(), tell("marked as opened"));
    for (auto* failed : {&mark->signalError, &mark->signalFatalError}) failed->add(mark.get(), tell("not marked"));
    Core::http->executeRequest(mark);
}

}  // namespace

void PushNotificationTracker::track(const std::string& oneSignalId, bool clicked) {
    Log::debug(typeid(PushNotificationTracker), "track", oneSignalId);
    markOpened(oneSignalId);
    const auto request = ServerRequest::report("remote/push_notif_track.php");
    const Value opened = Value::object({{"one_signal_notif_id", oneSignalId}, {"clicked", clicked}});
    request->addGetVar("json_data", base::json::write(opened));
    Core::server->executeRequest(request);
}

}  // namespace client::notifications
