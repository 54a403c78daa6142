/*
 * Sorts what the program is opened with into a payload, whose tracking object is reported to the
 * server, or a web link, whose query variables wait for takeBootVarExtras. The readers only store
 * what they find for later, apart from the notification events, which are logged at once. resume
 * acts on the rest as soon as there has been both an invocation and an activation, in whichever
 * order they come.
 */
#include "main/app/InvokeManager.h"

#include "base/Json.h"
#include "base/Url.h"
#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/app/RtAppMain.h"
#include "main/net/ServerManager.h"
#include "main/notifications/PushNotificationTracker.h"
#include "platform/window/NativeStage.h"
#include "zel/fb/FbNxManager.h"

namespace client::app {

namespace {

bool isWebLink(std::string_view argument) {
    return std::ranges::any_of(std::array{"http:", "https:", "target_url"},
                               [&](const char* mark) { return argument.find(mark) != std::string_view::npos; });
}

// The markers are tried in this order, not by their place in the link: "x/#a=1?b=2" gives "b=2",
// and "x/#a=1" gives "a=1".
std::string_view queryOf(std::string_view link) {
    for (const std::string_view marker : {"?", "/#", "#"}) {
        if (const auto at = link.find(marker); at != std::string_view::npos) return link.substr(at + marker.size());
    }
    return {};
}

// A name that comes again gathers its values in a list.
void gather(Value& variables, const std::string& name, const Value& value) {
    // A single value stays plain: a=1 is stored as 1, a second a=2 makes the list 1, 2, and a
    // third is added to that list.
    if (!variables.has(name)) return variables.set(name, value);
    Value values = variables[name].isList() ? variables[name] : Value::list({variables[name]});
    values.push(value);
    variables.set(name, values);
}

}  // namespace

void InvokeManager::setUp() {
    _stage.signalInvoke.add(this, &InvokeManager::invokeH);
    // _hasActivated starts as true, so the start link is acted on at once.
    if (!_stage.startLink().empty()) invokeH("openUrl", {_stage.startLink()});
}

void InvokeManager::appActivate() {
    _hasActivated = true;
    if (_hasInvoked) resume();
}

void InvokeManager::appDeactivate() {
    _hasActivated = false;
    // An invocation that comes from now on waits for the next appActivate.
    _hasInvoked = false;
}

void InvokeManager::invokeH(const std::string& reason, const std::vector<std::string>& arguments) {
    Log::debug(this, "Invoke: " + reason, arguments.size());
    if (Core::fb && !arguments.empty()) Core::fb->invoke(arguments.front());
    if (reason == "openUrl" && !arguments.empty()) {
        // Text that isn't JSON becomes a value without members, and so gets its chance as a link
        // below.
        const Value payload = base::json::parse(arguments.front()).value_or(Value());
        if (!payload.members().empty()) {
            readPayload(payload);
        } else if (isWebLink(arguments.front())) {
            readLink(arguments.front());
        }
    }
    _hasInvoked = true;
    if (_hasActivated) resume();
}

void InvokeManager::readPayload(const Value& payload) {
    if (payload.has("track")) _trackingObject = payload["track"];
    if (payload["type"].text() != "notification") return;
    if (payload.has("i")) notifications::PushNotificationTracker::track(payload["i"].text(), true);
    if (payload.has("contentTitle")) {
        Core::analyticsManager->logEvent("push_notification_clicked",
                                         Value::object({{"title", payload["contentTitle"]}}));
    }
}

void InvokeManager::readLink(std::string_view link) {
    for (const std::string& pair : base::text::split(queryOf(link), "&")) {
        const Value variable = base::url::decodeVariables(pair);
        for (const auto& [name, value] : variable.members()) gather(_bootVarExtras, name, value);
    }
    Log::debug(this, "bootVarExtras", _bootVarExtras);
    _requiresRestart = true;
}

void InvokeManager::resume() {
    Log::debug(this, "resume", "requiresRestart", _requiresRestart, "track", _trackingObject);
    // The exchange drops the wish even if the game isn't preloaded; the variables themselves stay
    // until they are taken.
    if (std::exchange(_requiresRestart, false) && Core::app->isPreloaded()) Core::app->restart();
    if (_trackingObject.isMissing()) return;
    const auto request = ServerRequest::report("remote/track.php");
    // Emptied as it is sent, so a later resume doesn't report it again.
    request->addPostVar("track", std::exchange(_trackingObject, {}).toText());
    Core::server->executeRequest(request);
}

}  // namespace client::app
