#include "main/notifications/PushNotificationTracker.h"

#include "base/Json.h"
#include "main/Core.h"
#include "main/net/ServerManager.h"

namespace client::notifications {

void PushNotificationTracker::track(const std::string& oneSignalId, bool clicked) {
    const auto request = create<ServerRequest>(Core::serverPath + "remote/push_notif_track.php",
                                               /*ignoreResponse=*/true, /*ignoreError=*/true);
    const Value opened = Value::object({{"one_signal_notif_id", oneSignalId}, {"clicked", clicked}});
    request->addGetVar("json_data", base::json::write(opened));
    Core::server->executeRequest(request);
}

}  // namespace client::notifications
