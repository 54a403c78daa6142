#pragma once
#include <string>

namespace client::notifications {

// Tells the push service and the game server that the player has come through a notification.
class PushNotificationTracker {
public:
    static void track(const std::string& oneSignalId, bool clicked);
};

}  // namespace client::notifications
