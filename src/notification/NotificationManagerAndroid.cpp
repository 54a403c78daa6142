/*
 * Registers the device for push messages and passes the resulting token to the game server. setUp
 * starts the service and adds the listeners, registerDevice sends the request, and the answer
 * arrives as an event: registeredH posts the token, a refusal is only logged. setUp must come
 * first, or the answer would find no listener.
 */
#include "notification/NotificationManagerAndroid.h"

#include "com/plim/nx/pushnotif/NxPushNotif.h"
#include "com/plim/nx/pushnotif/NxPushNotifEvent.h"
#include "platform/Device.h"
#include "theme/settings/ThemeSettings.h"

namespace notification {

using com::plim::nx::pushnotif::NxPushNotif;

void NotificationManagerAndroid::setUp() {
    Log::debug(this, "NotificationManagerAndroid constructor");
    NxPushNotif::initialise();
    auto& service = NxPushNotif::getEventDispatcher();
    service.add(NxPushNotifEvent::PERMISSION_GIVEN_WITH_TOKEN, this, &NotificationManagerAndroid::registeredH);
    service.add(NxPushNotifEvent::PERMISSION_REFUSED, this, [this](const NxPushNotifEvent& event) {
        Log::error(this, "Error: " + event.errorMessage, event.errorCode);
    });
    service.add(NxPushNotifEvent::COMING_FROM_NOTIFICATION, this,
                [this](const NxPushNotifEvent& event) { Log::debug(this, "Opened from", event.parameters); });
}

void NotificationManagerAndroid::registerDevice() {
    Log::debug(this, "register");
    NxPushNotif::registerPush(_settings.pushSenderKey);
}

void NotificationManagerAndroid::registeredH(const NxPushNotifEvent& event) {
    const auto request = client::net::ServerRequest::report("remote/push_notif.php");
    request->addPostVar("reg_id", event.token);
    // Seconds from local time to UTC, so UTC+1 is sent as -3600.
    request->addPostVar("timezone", platform::Device::timeZone());
    _server.executeRequest(request);
}

}  // namespace notification
