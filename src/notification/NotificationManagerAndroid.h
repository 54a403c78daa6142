#pragma once
#include "Vocabulary.h"
#include "main/net/ServerManager.h"
#include "notification/NotificationManager.h"

namespace com::plim::nx::pushnotif {
class NxPushNotifEvent;
}

namespace notification {

// Asks the platform for notifications, and tells the game server by which token they reach this device.
class NotificationManagerAndroid : public NotificationManager {
public:
    NotificationManagerAndroid(client::net::ServerManager& server, const theme::settings::ThemeSettings& settings)
        : _server(server), _settings(settings) {}

    void registerDevice() override;

protected:
    void setUp() override;

private:
    using NxPushNotifEvent = com::plim::nx::pushnotif::NxPushNotifEvent;

    void registeredH(const NxPushNotifEvent& event);

    client::net::ServerManager& _server;
    const theme::settings::ThemeSettings& _settings;
};

}  // namespace notification
