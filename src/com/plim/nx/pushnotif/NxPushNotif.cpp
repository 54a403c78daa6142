/*
 * Joins the push extension to the program in both directions. Calls go out through the context
 * that initialise() opens, and are dropped while there is none. What the extension reports comes
 * back as a code and a value to statusH(), which turns it into an NxPushNotifEvent and sends it
 * through the one dispatcher, or only logs it.
 */
#include "com/plim/nx/pushnotif/NxPushNotif.h"

#include "Log.h"
#include "base/Error.h"
#include "base/Json.h"
#include "com/plim/nx/Build.h"
#include "com/plim/nx/pushnotif/NxPushNotifEvent.h"
#include "platform/device/Extension.h"
#include "rigwork/EventDispatcher.h"

namespace com::plim::nx::pushnotif {

using base::Value;

void NxPushNotif::initialise() {
    if (!HAS_EXTENSIONS || _isInitialised) return;
    // Set before the attempt, so after a failure a second call returns quietly and doesn't throw
    // again.
    _isInitialised = true;
    _context = platform::device::Extension::create("com.plim.nx.pushnotif.NxPushNotif", "nxPushNotif");
    if (!_context) throw base::Error("nxPushNotif Nx: Failed to create context");
    // There is no NxPushNotif object to own the connection and statusH() is static, so the context
    // itself is given as the owner.
    _context->signalStatus.add(_context.get(), &statusH);
}

rigwork::EventDispatcher& NxPushNotif::getEventDispatcher() {
    // Made at the first use, independent of the context, so listeners can be added before
    // initialise().
    static const auto dispatcher = base::create<rigwork::EventDispatcher>();
    return *dispatcher;
}

void NxPushNotif::registerPush(const std::string& senderKey) {
    if (_context) _context->call("registerPush", {senderKey});
}

void NxPushNotif::setIsAppInForeground(bool inForeground) {
    if (_context) _context->call("setIsAppInForeground", {inForeground});
}

void NxPushNotif::localNotification(const std::string& title, const std::string& text, const std::string& tickerText,
                                    const Value& parameters) {
    if (_context) _context->call("localNotification", {title, text, tickerText, base::json::write(parameters)});
}

// A code other than the four below is ignored.
void NxPushNotif::statusH(const std::string& code, const Value& level) {
    if (code == "TOKEN_SUCCESS") {
        NxPushNotifEvent event(NxPushNotifEvent::PERMISSION_GIVEN_WITH_TOKEN);
        event.token = level.text();
        getEventDispatcher().dispatchEvent(event);
    } else if (code == "TOKEN_FAIL") {
        NxPushNotifEvent event(NxPushNotifEvent::PERMISSION_REFUSED);
        event.errorCode = "NativeCodeError";
        event.errorMessage = level.text();
        getEventDispatcher().dispatchEvent(event);
    } else if (code == "COMING_FROM_NOTIFICATION") {
        NxPushNotifEvent event(NxPushNotifEvent::COMING_FROM_NOTIFICATION);
        // The event is sent in any case: without data its parameters stay as they were made, and
        // unreadable data is logged and leaves them missing.
        if (!level.isMissing()) {
            event.parameters = base::json::parse(level.text()).value_or(Value());
            if (event.parameters.isMissing()) Log::debug(typeid(NxPushNotif), "unreadable notification data");
        }
        getEventDispatcher().dispatchEvent(event);
    } else if (code == "LOGGING") {
        Log::debug(typeid(NxPushNotif), level.text());
    }
}

}  // namespace com::plim::nx::pushnotif
