/*
 * Holds the logic behind the application's global access point: the identity shown to the server,
 * the addresses of assets and pages, the ways into a restart, and the server's clock. The
 * functions work on the shared fields of Core, so those must be filled first: setAppVariant()
 * needs the server, the restarts need the app, and getTimeMS() needs an earlier initTime().
 */
#include "main/Core.h"

#include "base/Url.h"
#include "main/app/RtAppMain.h"
#include "main/app/events/AppEvent.h"
#include "main/app/settings/AppSettings.h"
#include "main/app/settings/ProductSettings.h"
#include "main/managers/files/IFileManager.h"
#include "main/net/ServerManager.h"
#include "main/stats/LocalStats.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"
#include "platform/Clock.h"
#include "platform/web/Browser.h"
#include "platform/window/NativeStage.h"
#include "theme/settings/ThemeSettings.h"
#include "zel/Host.h"

namespace client {

using app::events::AppEvent;
using app::settings::ProductSettings;

namespace {

constexpr const char* LOCAL_APP_ID = "2009";

// Never at its very beginning: a host of that exact name counts as the production server.
bool contains(const std::string& domain, const std::string& host) {
    // For the host "h.net", the domain "a.h.net" matches at position 2 and counts, while "h.net"
    // matches at 0 and does not.
    const std::size_t found = domain.find(host);
    return found != std::string::npos && found > 0;
}

}  // namespace

const theme::settings::ThemeSettings& Core::getThemeSettings() {
    return injector->getInstance<theme::settings::ThemeSettings>();
}

void Core::setAppVariant(bool isFbConnected) {
    // For anyone but staff the test settings are replaced by an empty value, so the lookups below
    // fall back to their defaults.
    const Value test = isAdmin ? serverTestSettings : Value();
    _fbAppId = test["fbAppId"].text(ProductSettings::socialAppId);
    _appId = isFbConnected ? _fbAppId : test["fallbackAppId"].text(LOCAL_APP_ID);
    // If no id matches, the network name keeps its former value.
    if (_appId == ProductSettings::socialAppId) networkName = "Facebook";
    if (_appId == ProductSettings::iosAppId) networkName = "ios";
    if (_appId == LOCAL_APP_ID) networkName = "fallback_sn";
    Log::debug(typeid(Core), "setAppVariant", "appId", _appId, "networkName", networkName, "connected", isFbConnected);
    // This override comes after the network name was chosen, so it changes the app id sent to the
    // server but not the name; the social network's own id stays too.
    if (config.has("appId")) {
        _appId = config["appId"].text();
        Log::debug(typeid(Core), "appId of the configuration file", "appId", _appId);
    }
    server->setNetwork(networkName);
    server->setAppId(_appId);
}

std::string Core::getServerInstance() {
    // Staging is tested first, and a domain that matches neither host counts as production.
    if (contains(serverDomain, ProductSettings::stagingHost)) return SRV_INSTANCE_STAGING;
    if (contains(serverDomain, ProductSettings::developmentHost)) return SRV_INSTANCE_DEV;
    return SRV_INSTANCE_PROD;
}

void Core::defineCdnAssetPath() {
    // A first value; processBootVars() replaces it if the start-up configuration names another.
    cdnAssetPath = serverTestSettings["cdnAssetPath"].text(ProductSettings::contentPath);
}

std::string Core::getAssetUrl(const std::string& localPath) {
    // No slash is put before the version, so the path must bring its own: "p/" with version "1"
    // and "a.png" gives "p/1/a.png".
    return cdnAssetPath + settings->version + "/" + localPath;
}

std::string Core::getFaqURL() {
    // The address stays in a browser's history, and goes to every site that the page links to.
    Value parameters = server->getAppParameters();
    parameters.remove("ssig");
    parameters.remove("access_token");
    // The closing "&" lets a caller append more parameters directly.
    return bootVars["faqURL"].text() + "?" + base::url::encodeVariables(parameters) + "&";
}

void Core::forceUpdate() {
    platform::web::Browser::open("market://details?id=" + getThemeSettings().packageName);
}

void Core::fixMenu() {
    eventBus->dispatchEvent(AppEvent(AppEvent::FIX_MENU));
}

double Core::stageWidth() {
    return stage->width() - zel::Host::safeArea.left - zel::Host::safeArea.right;
}

double Core::stageHeight() {
    return stage->height() - zel::Host::safeArea.top - zel::Host::safeArea.bottom;
}

void Core::showRestart(const ErrorDialogProperties& properties) {
    // The statistics may not exist yet, and a restart must work without them.
    if (localStats) localStats->forceRestartCount->increment();
    app->showRestart(properties);
}

void Core::fatalError(const ErrorDialogProperties& properties) {
    // A fatal error therefore raises both counters, the one for restarts and its own.
    showRestart(properties);
    if (localStats) localStats->fatalErrorCount->increment();
}

void Core::fileMissingError() {
    // Emptied before the restart, so that the files are fetched anew.
    fileManager->clear();
    ErrorDialogProperties properties(localString->load(
        "Oops, looks like some files need to be redownloaded. Your coins are safe but we need to restart."));
    properties.continueButtonLabel = localString->load("Ok");
    fatalError(properties);
}

void Core::automateRestart() {
    // Set first, because the restart happens inside the call below.
    inAutomateRestartPhase = true;
    app->automateRestart();
}

void Core::initTime(Seconds serverTime) {
    // How far the device is ahead of the server: at 1,000 seconds here and 990 there the offset is
    // 10, so when the device shows 1,005, getTimeMS() gives 995 seconds, in milliseconds.
    _timeOffset = platform::Clock::now() - serverTime;
    Log::debug(typeid(Core), "initTime", "serverTime", serverTime.count());
}

Milliseconds Core::getTimeMS() {
    // An offset of zero is valid, so the optional, not the number, tells whether the clock was
    // set.
    if (!_timeOffset) throw base::Error("getTime called before initTime called");
    return platform::Clock::now() - *_timeOffset;
}

}  // namespace client
